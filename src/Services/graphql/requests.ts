import type { ApolloClient, DocumentNode } from '@apollo/client';
import type { VariablesOf } from 'gql.tada';

import { getCurrentUserId } from '@/Utils/currentUser';
import { withoutDirectionMarks } from '@/Utils/directionMarks';

import type { ResultOf } from '../documents/graphql';
import { client as appClient } from './client';

/** One read. Rejects on every failure, so that its caller always holds data. */
export const query = async <Document extends DocumentNode>(
  document: Document,
  variables: VariablesOf<Document>,
  client: ApolloClient = appClient,
) => {
  // Equal reads at the same time share one answer. The sender keeps it from the next user of the device; the
  // transport leaves out variables that the document does not declare.
  const { data } = await client.query({
    query: document,
    variables: { ...(variables as object), sender: getCurrentUserId() },
  });
  return withoutDirectionMarks(data) as ResultOf<Document>;
};

/** One change on the server; rejects like a read. */
export const mutate = async <Document extends DocumentNode>(
  document: Document,
  variables: VariablesOf<Document>,
  client: ApolloClient = appClient,
) => {
  const { data } = await client.mutate({ mutation: document, variables: variables as object });
  return withoutDirectionMarks(data) as ResultOf<Document>;
};
