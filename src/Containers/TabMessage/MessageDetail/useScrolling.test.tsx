import { act, renderHook } from '@testing-library/react-native';

import type { MessageRecord } from '@/State/Message';

import { useScrolling } from './useScrolling';
import { useShownMessages } from './useShownMessages';

jest.mock('@/Device/lifecycle', () => ({
  lifecycle: {
    nextFrame(run: () => void) {
      const timer = setTimeout(run, 16);
      return () => clearTimeout(timer);
    },
  },
}));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const ME = 1;
/** All are the user's own; the other one has read the third newest. */
const messages = Array.from(
  { length: 200 },
  (_, index) =>
    ({ id: `m${index}`, userId: ME, status: 'SENT', readUserIds: index === 2 ? [2] : [] }) as object,
) as MessageRecord[];

test('a far jump begins anew near its goal, once that list knows its height; what is read there shows no ticks', () => {
  const { result } = renderHook(() => {
    const shown = useShownMessages(messages, ME);
    const scrollFloatingButtonRef = { current: null };
    return {
      shown,
      ...useScrolling({
        ...shown,
        pendingMessagesToShow: messages,
        currentUserId: ME,
        scrollFloatingButtonRef,
      }),
    };
  });
  const { scrollHandlers } = result.current;
  const scrollToIndex = jest.fn();
  result.current.listRef.current = { scrollToIndex } as never;
  act(() => scrollHandlers.ON_LIST_LAYOUT());
  expect(result.current.shown.messageIsSeenIndex).toBe(2);

  act(() => void scrollHandlers.showRow('m150'));
  // A slow phone takes its time to draw it.
  act(() => jest.advanceTimersByTime(3000));
  expect(scrollToIndex).not.toHaveBeenCalled();
  act(() => scrollHandlers.ON_LIST_LAYOUT());
  expect(scrollToIndex.mock.calls).toEqual([[{ index: 30, viewPosition: 0.5, animated: false }]]);
  // Rows from the seen one on show none.
  expect(result.current.shown.messageIsSeenIndex).toBe(0);
});
