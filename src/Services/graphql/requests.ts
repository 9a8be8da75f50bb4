import type { ApolloClient, DocumentNode } from '@apollo/client';
import type { VariablesOf } from 'gql.tada';

import { getCurrentUserId } from '@/Utils/currentUser';
import { withoutDirectionMarks } from '@/Utils/directionMarks';
import { checkIsUnanswered } from '@/Utils/tellFailure';

import type { ResultOf } from '../documents/graphql';
import { client as appClient } from './client';

/** Changes that have ended: of all kinds, and of those that change what reads find beyond a mark. */
const ended = { all: 0, ofRecords: 0 };

/** Frequent ones, each of which only sets a mark that the store keeps in sight (`State/earlyChanges.ts`). */
const MARKS = new Set(['reactionSocial', 'createBookmark', 'followUser', 'readNotification']);

const countChange = ({ definitions }: DocumentNode) => {
  const names = definitions.flatMap((part) =>
    part.kind === 'OperationDefinition' ? part.selectionSet.selections : [],
  );
  ended.all += 1;
  if (!names.every((field) => field.kind === 'Field' && MARKS.has(field.name.value))) ended.ofRecords += 1;
};

/** An answer that a change has overtaken is asked for anew, at most this often. */
const MAX_REPEATS = 2;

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
  const sender = getCurrentUserId();
  // Equal reads at the same time share one answer, unless something was changed between them. The sender keeps it
  // from the next user of the device; the transport leaves out variables that the document does not declare.
  const send = () =>
    client.query({
      query: document,
      variables: { ...(variables as object), sender, changes: ended.all },
      context: { queryDeduplication: isShared },
    });
  let known = ended.ofRecords;
  let answer = await send();
  const isOvertaken = () => known !== ended.ofRecords && sender === getCurrentUserId();
  // It may still hold what the user has deleted meanwhile, or the text from before.
  for (let repeat = 0; repeat < MAX_REPEATS && isOvertaken(); repeat++) {
    known = ended.ofRecords;
    answer = await send().catch((error) => {
      // What the service refuses by now, such as the page of somebody blocked, is not shown from before.
      if (checkIsUnanswered(error)) return answer;
      throw error;
    });
  }
  return withoutDirectionMarks(answer.data) as ResultOf<Document>;
};

/** One change on the server; rejects like a read. */
export const mutate = async <Document extends DocumentNode>(
  document: Document,
  variables: VariablesOf<Document>,
  client: ApolloClient = appClient,
) => {
  const { data } = await client
    .mutate({ mutation: document, variables: variables as object })
    .finally(() => countChange(document));
  return withoutDirectionMarks(data) as ResultOf<Document>;
};
