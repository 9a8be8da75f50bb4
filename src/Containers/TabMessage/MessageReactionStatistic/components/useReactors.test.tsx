/*
 * Runs `useReactors` against a mocked service, from rows that the message already brings to a
 * failed page and its retry. Each `answer` serves one request, in the order in which they were
 * queued.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { MessageServiceApi } from '@/Services/rest';
import type { MessageRecord } from '@/State/Message';

import { useReactors } from './useReactors';

jest.mock('@/HOOK/useAskingUser', () => ({ useAskingUser: () => 1 }));
const ask = jest.spyOn(MessageServiceApi, 'getEmoticons');
// A reset also drops answers that were queued and not used, so none reaches the next test.
beforeEach(() => ask.mockReset());

/** The higher the user's number, the newer the reaction. */
const react = (emoticonId: string, ...ids: number[]) =>
  ids.map((userId) => ({ userId, emoticonId, createdAt: `2026-01-${userId}` }));
/**
 * Three of HAHA and none of LIKE: the first tab is complete from the start, the second one empty.
 */
const message = { id: 'm1', emoticons: react('HAHA', 19, 18, 17) } as MessageRecord;
const answer = (data: unknown) => ask.mockResolvedValueOnce({ ok: true, data } as never);
const open = (emoticonId: string | undefined, emotionTotal: number) => {
  const { result } = renderHook(() => useReactors(message, { key: 'tab', emoticonId, emotionTotal }));
  return { pages: () => result.current, ids: () => result.current.rows.map(({ userId }) => userId) };
};

test('what the message brings is enough for its own tab, and nobody is asked', () => {
  const tab = open('HAHA', 3);
  act(() => tab.pages().ON_LOAD_MORE());
  expect([tab.ids(), ask.mock.calls]).toEqual([[19, 18, 17], []]);
});

test('a kind that the message does not bring is asked for at once, then page by page', async () => {
  answer(react('LIKE', 16, 15));
  const tab = open('LIKE', 3);
  await waitFor(() => expect(tab.ids()).toEqual([16, 15]));

  // A reply that is `ok` but holds no list has to count as a failure, and the rows shown before it
  // stay.
  answer({ message: 'OUT_OF_ORDER' });
  act(() => tab.pages().ON_LOAD_MORE());
  await waitFor(() => expect(tab.pages().isLoading).toBe(false));
  expect([tab.ids(), tab.pages().hasFailed]).toEqual([[16, 15], true]);

  answer(react('LIKE', 14));
  act(() => tab.pages().ON_RETRY());
  await waitFor(() => expect(tab.ids()).toEqual([16, 15, 14]));
  // The failed page added nothing, so the retry goes on from the last row held, that of user 15.
  expect(ask).toHaveBeenLastCalledWith({ messageId: 'm1', emoticonId: 'LIKE', lastCreatedAt: '2026-01-15' });
});
