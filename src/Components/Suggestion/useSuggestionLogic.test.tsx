/*
 * Checks how the suggestion hook pages through the members of a conversation, with the service
 * replaced by a mock and a real store behind the hook.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { MENTION_TYPE } from '@/Config/posts';
import { MessageServiceApi } from '@/Services/rest';
import { startStore } from '@/State/testStore';
import { setStoreHandle } from '@/Utils/storeHandle';

import { useSuggestionLogic } from './useSuggestionLogic';

test('the members of a conversation are asked for until a page brings nobody', async () => {
  const store = startStore({});
  // The same store goes to the handle and to the provider, so code that reads either one sees the
  // same state.
  setStoreHandle(store);
  // The mock uses the offset as an index into these pages: 0 brings An, 1 brings Minh, and 2 is
  // past the end and brings an empty page.
  const pages = [[{ userId: 2, name: 'An' }], [{ userId: 3, name: 'Minh' }]];
  const ask = jest
    .spyOn(MessageServiceApi, 'getMessageMembers')
    .mockImplementation(
      async ({ offset = 0 }) => ({ ok: true, status: 200, data: pages[offset] ?? [] }) as never,
    );
  const { result } = renderHook(
    () =>
      useSuggestionLogic({
        mentionType: MENTION_TYPE.USER,
        conversationCode: 'c',
        ON_SUGGESTION_PRESS: jest.fn(),
      }),
    { wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider> },
  );
  const names = () => result.current.pages.rows.map(({ name }) => name);
  await waitFor(() => expect(names()).toEqual(['An']));
  // Four presses are more than needed on purpose: the first two ask for offsets 1 and 2, and after
  // the empty page the last two must ask for nothing.
  for (let press = 0; press < 4; press += 1) {
    act(() => result.current.pages.ON_LOAD_MORE());
    await waitFor(() => expect(result.current.pages.isLoading).toBe(false));
  }
  expect(names()).toEqual(['An', 'Minh']);
  expect(ask.mock.calls.map(([{ offset }]) => offset)).toEqual([0, 1, 2]);
});
