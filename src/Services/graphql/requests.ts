import type { ApolloClient, DocumentNode } from '@apollo/client';
import type { VariablesOf } from 'gql.tada';

import type { ResultOf } from '../documents/graphql';
import { client as appClient } from './client';

/** One read. Rejects on every failure, so that its caller always holds data. */
export const query = async <Document extends DocumentNode>(
  document: Document,
  variables: VariablesOf<Document>,
  client: ApolloClient = appClient,
) => {
  const { data } = await client.query({ query: document, variables: variables as object });
  return data as ResultOf<Document>;
};

/** One change on the server; rejects like a read. */
export const mutate = async <Document extends DocumentNode>(
  document: Document,
  variables: VariablesOf<Document>,
  client: ApolloClient = appClient,
) => {
  const { data } = await client.mutate({ mutation: document, variables: variables as object });
  return data as ResultOf<Document>;
};
