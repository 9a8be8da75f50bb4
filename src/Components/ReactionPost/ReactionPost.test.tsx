/*
 * Checks first the arithmetic that turns a finger's distance into a face index, then a press on a
 * face in the rendered bar.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { EMOTICON_TYPE } from '@/Config/emoticons';
import { setLocale } from '@/Locales';

import { ReactionPost } from '.';
import { getIndexFromAbsoluteX, ICON_SIZE, SPACE_AROUND_CONTAINER, SPACING } from './ReactionPost.config';

/**
 * Width of one face with its gap, the step by which the index grows.
 */
const band = ICON_SIZE + SPACING;

// With seven faces the last step ends at 7 * band: just past it the floor gives 7, which is no
// index, hence null.
test.each([
  ['left of the bar', -5, null],
  ['its left edge', 0, null],
  ['the first face', 0.1, 0],
  ['between two faces', band, 1],
  ['the last face', 7 * band - 0.1, 6],
  ['the end of the bar', 7 * band + 0.1, null],
])('a finger over %s', (_place, distance, index) =>
  expect(getIndexFromAbsoluteX(SPACE_AROUND_CONTAINER + distance)).toBe(index),
);

test('a press on a face gives that reaction; on the given one it only closes', () => {
  setLocale('en');
  const onReaction = jest.fn();
  const params = { onReaction, emoticonReacted: EMOTICON_TYPE.LOVE };
  // Love is already given, so its press only closes; the single recorded call comes from Wow.
  for (const name of ['Love', 'Wow']) {
    render(<ReactionPost navigation={{}} route={{ params }} />);
    fireEvent.press(screen.getByRole('button', { name }));
    expect(screen.queryByRole('button', { name })).toBeNull();
  }
  expect(onReaction.mock.calls).toEqual([[EMOTICON_TYPE.WOW]]);
});
