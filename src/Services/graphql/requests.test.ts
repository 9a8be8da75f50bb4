/*
 * Checks how reads and changes affect each other, with clients whose link answers from memory
 * after a chosen delay. The delays decide which request ends first, and the numbers in the answers
 * show which request a caller was served from. The counters of ended changes live in the module
 * under test and carry over from test to test, so only their growth matters.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, type TypedDocumentNode } from '@apollo/client';
import { delay, of, throwError } from 'rxjs';

import { LineFailure } from '@/Utils/lineFailure';
import { setStoreHandle } from '@/Utils/storeHandle';

import { mutate, query } from './requests';

// Leaves the default client undefined, so each call here must hand over its own.
jest.mock('./client', () => ({ client: undefined }));

const document: TypedDocumentNode<{ number: number }, object> = gql('{ number }');
/**
 * Its field is not one of the marks, so this change counts as one that outdates reads under way.
 */
const change: TypedDocumentNode<{ number: number }, object> = gql('mutation { number }');
const profile: { currentUserId: number | null } = { currentUserId: 1 };
setStoreHandle({ getState: () => ({ profile }), dispatch: () => undefined });

test('equal reads at the same time share one answer, but not over a change or with the next user', async () => {
  let sent = 0;
  let answerAfter = 1;
  // Each request that reaches the link raises the number; reads that share a request get the same
  // one.
  const service = new ApolloLink(() => of({ data: { number: ++sent } }).pipe(delay(answerAfter)));
  const client = new ApolloClient({
    link: service,
    cache: new InMemoryCache(),
    defaultOptions: { query: { fetchPolicy: 'network-only' } },
  });
  const read = () => query(document, {}, client);

  const numbers = async (...reads: ReturnType<typeof read>[]) =>
    (await Promise.all(reads)).map(({ number }) => number);

  const ofFirstUser = [read(), read()];
  // The sender is among the variables, so the third read differs from the first two and is sent by
  // itself as number 2.
  profile.currentUserId = null;
  expect(await numbers(...ofFirstUser, read())).toEqual([1, 1, 2]);

  answerAfter = 50;
  // This slow read is number 3 and the change number 4. The change ends first, so number 3 is
  // dropped and the read sent anew; both reads then hold 5 or more.
  const before = read();
  answerAfter = 1;
  expect(await mutate(change, {}, client)).toEqual({ number: 4 });
  // The third answer was found before the change: nobody gets it.
  expect(Math.min(...(await numbers(before, read())))).toBe(5);
});

test.each([
  [
    'refuses it by now, the answer from before is not given',
    { errors: [{ message: 'PERMISSION_DENIED' }] },
    'PERMISSION_DENIED',
  ],
  ['cannot be reached any more, it is', new LineFailure(), 1],
])('a change has overtaken a read. Where the service %s', async (_, second, expected) => {
  // Taken in the order of sending: the first read, the change, then the repeat of the read.
  const answers: unknown[] = [{ data: { number: 1 } }, { data: { number: 2 } }, second];
  const service = new ApolloLink((operation) => {
    const answer = answers.shift();
    if (answer instanceof Error) return throwError(() => answer);
    return of(answer as ApolloLink.Result).pipe(delay(operation.operationType === 'query' ? 30 : 1));
  });
  const client = new ApolloClient({
    link: service,
    cache: new InMemoryCache(),
    defaultOptions: { query: { fetchPolicy: 'no-cache' } },
  });
  // The read takes 30 ms and the change 1 ms, so the read is always overtaken and repeated once. A
  // rejection becomes its message, to be compared like a number.
  const late = query(document, {}, client).then(
    ({ number }) => number,
    ({ message }: Error) => message,
  );
  await mutate(change, {}, client);
  expect(await late).toBe(expected);
});
