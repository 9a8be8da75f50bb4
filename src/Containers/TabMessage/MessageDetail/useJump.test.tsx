import { act, renderHook } from '@testing-library/react-native';

import { setAppFlashHost } from '@/Utils/flashMessage';

import { useJump } from './useJump';

let mockIsStillHere = true;
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  noteScreen: () => () => mockIsStillHere,
}));
afterEach(() => jest.useRealTimers());

test('a quoted message that is not to be found is told of, but not on another screen', () => {
  jest.useFakeTimers();
  const show = jest.fn();
  setAppFlashHost(show);
  const getMessages = jest.fn(({ callback }) => callback());
  const options = { conversationCode: 'c', getMessages, messagesToShow: [], showRow: () => false };
  const { result } = renderHook(() => useJump(options as never));
  for (mockIsStillHere of [false, true]) {
    const onDone = jest.fn();
    act(() => result.current('gone', onDone));
    act(() => void jest.runAllTimers());
    expect([onDone.mock.calls.length, show.mock.calls.length]).toEqual([1, Number(mockIsStillHere)]);
  }
});
