import type { ApolloClient, DocumentNode } from '@apollo/client';
import type { VariablesOf } from 'gql.tada';

import { getCurrentUserId } from '@/Utils/currentUser';
import { withoutDirectionMarks } from '@/Utils/directionMarks';

import type { ResultOf } from '../documents/graphql';
import { client as appClient } from './client';

/** How many changes have ended: a read that comes after one shares no answer that was on its way before. */
let changes = 0;

/**
 * One read. Rejects on every failure, so that its caller always holds data. `isShared` is false for what may have
 * changed by itself since an equal read went out.
 */
export const query = async <Document extends DocumentNode>(
  document: Document,
  variables: VariablesOf<Document>,
  client: ApolloClient = appClient,
  isShared = true,
) => {
  // Equal reads at the same time share one answer. The sender keeps it from the next user of the device; the
  // transport leaves out variables that the document does not declare.
  const { data } = await client.query({
    query: document,
    variables: { ...(variables as object), sender: getCurrentUserId(), changes },
    context: { queryDeduplication: isShared },
  });
  return withoutDirectionMarks(data) as ResultOf<Document>;
};

/** One change on the server; rejects like a read. */
export const mutate = async <Document extends DocumentNode>(
  document: Document,
  variables: VariablesOf<Document>,
  client: ApolloClient = appClient,
) => {
  const { data } = await client
    .mutate({ mutation: document, variables: variables as object })
    .finally(() => (changes += 1));
  return withoutDirectionMarks(data) as ResultOf<Document>;
};
