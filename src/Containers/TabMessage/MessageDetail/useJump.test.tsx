/*
 * Drives the jump to a quoted message through its whole life: pressed, loaded, then shown,
 * reported as missing or given up. A harness renders the hook with a fake loader and a fake list,
 * and each test plays the reader and the service in turn. Timers are faked because the hook waits
 * a while before it reports a message as missing.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { MessageRecord } from '@/State/Message';
import { setAppFlashHost } from '@/Utils/flashMessage';

import { useJump } from './useJump';

type Asked = { toId: string; controller: AbortController; callback: (error?: unknown) => void };
type Given = { messagesToShow: MessageRecord[]; listKey: number };

const tell = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  tell.mockClear();
  setAppFlashHost(tell);
});
afterEach(() => jest.useRealTimers());

const open = () => {
  const asked: Asked[] = [];
  const shown: string[] = [];
  let held: string[] = [];
  // Stands in for the list: a row can be shown only while it is held, and push returns the new
  // length, which makes the result true. Failed attempts leave no trace in shown.
  const showRow = (id: string) => held.includes(id) && shown.push(id) > 0;
  // Requests are only recorded, so a jump stays under way until the test answers it.
  const getMessages = (request: unknown) => asked.push(request as Asked);
  const { result, rerender } = renderHook(
    (given: Given) => useJump({ conversationCode: 'c', getMessages, showRow, ...given } as never),
    { initialProps: { messagesToShow: [], listKey: 0 } },
  );
  const jumps = result.current;
  return {
    asked,
    shown,
    jumps,
    /** Gives back whether it still shows as being under way. */
    press(id: string) {
      const whenDone = jest.fn();
      act(() => jumps.SCROLL_TO_MESSAGE(id, whenDone));
      return () => whenDone.mock.calls.length === 0;
    },
    /** The service answers with these. */
    answer(request: Asked, ids: string[] = []) {
      // The order matters. The rows are held first, the callback starts the hook's 500 ms wait,
      // and the rerender lets its effect find the row. Running the timers last proves that the
      // wait ends quietly after a success, and reports the failure when no row has come.
      held = ids;
      act(() => request.callback());
      rerender({ messagesToShow: ids.map((id) => ({ id }) as MessageRecord), listKey: 0 });
      act(() => void jest.runAllTimers());
    },
    /** As on the way down from where a jump has led. */
    beginList: () => rerender({ messagesToShow: [], listKey: 1 }),
  };
};

test('a quoted message that is far back is asked for once, however often it is pressed, and then shown', () => {
  const { asked, shown, press, answer } = open();
  // The second press joins the first jump: one request, but both callbacks are kept and called at
  // the end.
  const isUnderway = [press('old'), press('old')];
  expect([asked.length, isUnderway.map((ask) => ask())]).toEqual([1, [true, true]]);
  answer(asked[0]!, ['new', 'old']);
  expect([shown, isUnderway.map((ask) => ask())]).toEqual([['old'], [false, false]]);
  expect(tell).not.toHaveBeenCalled();
});

test('one that is not to be found is told of', () => {
  const { asked, press, answer } = open();
  const isUnderway = press('gone');
  answer(asked[0]!);
  expect([tell.mock.calls.length, isUnderway()]).toEqual([1, false]);
});

test('a small movement after the way down from far back does not give it up', () => {
  const { jumps, beginList, press } = open();
  // The new list key sets the noted offset back to 0, so the jump starts there and a move to 5
  // stays within the 100 points allowed. Measured from 3000 it would count as reading on.
  jumps.NOTE_SCROLLING(3000);
  beginList();
  const isUnderway = press('old');
  act(() => jumps.NOTE_SCROLLING(5));
  expect(isUnderway()).toBe(true);
});

type Opened = ReturnType<typeof open>;
// Of the two movements, 50 is still tolerated and 120 passes the limit of 100.
test.each([
  ['scrolls on', ({ jumps }: Opened) => [50, 120].forEach(jumps.NOTE_SCROLLING)],
  ['leaves', ({ jumps }: Opened) => jumps.END_JUMP()],
  ['presses another quote', ({ press }: Opened) => press('other')],
])('whoever %s meanwhile has given it up: nothing is loaded any more, nor shown or told', (_, goOn) => {
  const opened = open();
  const isUnderway = opened.press('old');
  act(() => void goOn(opened));
  const [request] = opened.asked;
  expect([request!.controller.signal.aborted, isUnderway()]).toEqual([true, false]);
  // The late error and the late answer both belong to a jump that is no longer the current one, so
  // neither may have an effect.
  act(() => request!.callback(new Error('aborted')));
  opened.answer(request!, ['old']);
  expect([opened.shown, tell.mock.calls]).toEqual([[], []]);
});
