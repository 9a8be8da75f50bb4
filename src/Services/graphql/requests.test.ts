import { ApolloClient, ApolloLink, gql, InMemoryCache, type TypedDocumentNode } from '@apollo/client';
import { delay, of } from 'rxjs';

import { setStoreHandle } from '@/Utils/storeHandle';

import { query } from './requests';

jest.mock('./client', () => ({ client: undefined }));

const document: TypedDocumentNode<{ number: number }, object> = gql('{ number }');
const profile: { currentUserId: number | null } = { currentUserId: 1 };
setStoreHandle({ getState: () => ({ profile }), dispatch: () => undefined });

test('equal reads at the same time share one answer, but not with the next user', async () => {
  let sent = 0;
  const service = new ApolloLink(() => of({ data: { number: ++sent } }).pipe(delay(1)));
  const client = new ApolloClient({
    link: service,
    cache: new InMemoryCache(),
    defaultOptions: { query: { fetchPolicy: 'network-only' } },
  });
  const read = () => query(document, {}, client);

  const ofFirstUser = [read(), read()];
  profile.currentUserId = null;
  expect(await Promise.all([...ofFirstUser, read()])).toEqual([{ number: 1 }, { number: 1 }, { number: 2 }]);
});
