/*
 * Runs `useReveal` with fake timers and fake views, and follows a reply from its temporary row to
 * its final one. However the timing falls, exactly one scroll may result.
 */
import { renderHook } from '@testing-library/react-native';
import type { View } from 'react-native';

import { COMMENT_STATUS } from '@/Config/community';
import type { CommentRecord } from '@/State/CommentStore';

import { useReveal } from './useReveal';

const at = (top: number, height: number) =>
  ({ measure: (tell) => tell(0, 0, 390, height, 0, top) }) as Pick<View, 'measure'> as View;
const row = (id: number, status: COMMENT_STATUS) => ({ id, commentId: 3, status }) as CommentRecord;
const FORMER = -1;
const ID = 7;

test('a reply is brought into view once, however quick its answer is', () => {
  jest.useFakeTimers();
  // Before the reply has a row, before that row was shown, and afterwards.
  for (const pause of [undefined, 50, 3000]) {
    const { reveal, listRef, frameRef } = renderHook(useReveal).result.current;
    const scrollToOffset = jest.fn();
    Object.assign(listRef, { current: { scrollToOffset } });
    frameRef.current = at(0, 600);
    // After 50 ms the first row leaves before its 100 ms timer fires, so only `followReply`
    // scrolls. After 3000 ms the first row has long been shown, and `followReply` gives up.
    if (pause) {
      const leave = reveal.onRow(row(FORMER, COMMENT_STATUS.POSTING), at(700, 90));
      jest.advanceTimersByTime(pause);
      leave?.();
    }
    reveal.onRow(row(ID, COMMENT_STATUS.POSTED), at(700, 90));
    jest.advanceTimersByTime(100);
    reveal.followReply(FORMER, ID);
    jest.advanceTimersByTime(1000);
    // The row ends at 700 + 90 = 790 and the frame at 600, so the list moves by 190.
    expect(scrollToOffset.mock.calls).toEqual([[{ offset: 190 }]]);
  }
  jest.useRealTimers();
});
