/*
 * Swipes two rows with simulated pan gestures and checks whose actions can be reached afterwards.
 * The spy on the native module records the tags of the gesture handlers, by which `swipe` finds
 * the handler to fire at.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { State, type PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';

import { KivSwipeable } from '.';

type Native = { createGestureHandler: (name: string, tag: number) => void };
const { default: native } = jest.requireMock<{ default: Native }>(
  'react-native-gesture-handler/lib/commonjs/RNGestureHandlerModule',
);
const { findHandler } = jest.requireActual<{ findHandler: (tag: number) => PanGesture }>(
  'react-native-gesture-handler/lib/commonjs/handlers/handlersRegistry',
);

const Row = ({ name }: { name: string }) => (
  <KivSwipeable index={name} actionsWidth={100} renderRightActions={() => <Text>{`Delete ${name}`}</Text>}>
    <Text>{name}</Text>
  </KivSwipeable>
);
const create = jest.spyOn(native, 'createGestureHandler');
/**
 * `row` is the place of a recorded creation call: 0 for the row drawn first, 1 for the second.
 * Later calls are added behind these.
 */
const swipe = async (row: number, translationX: number) => {
  const tag = create.mock.calls[row]![1];
  await act(async () =>
    fireGestureHandler<PanGesture>(findHandler(tag), [
      { state: State.BEGAN, translationX: 0 },
      { state: State.ACTIVE, translationX: 0 },
      { translationX },
      { state: State.END, translationX, velocityX: 0 },
    ]),
  );
};
/** What can be reached behind the rows. */
const listOpen = () => screen.queryAllByText(/^Delete/).map(({ props }) => props.children);

test('a row draws its actions when it is touched; one at a time is open, until it is used for something else', async () => {
  const draw = (second: string) => (
    <>
      <Row name="a" />
      <Row name={second} />
    </>
  );
  const { rerender } = render(draw('b'));
  expect(screen.queryByText(/^Delete/, { includeHiddenElements: true })).toBeNull();

  // A row 100 wide opens beyond -50: -30 springs back, -60 opens. The speed is 0 and adds nothing.
  await swipe(0, -30);
  expect(listOpen()).toEqual([]);
  await swipe(0, -60);
  expect(listOpen()).toEqual(['Delete a']);
  await swipe(1, -60);
  expect(listOpen()).toEqual(['Delete b']);
  // The open row starts from -100, so 60 to the right ends at -40, short of -50, and closes it.
  await swipe(1, 60);
  expect(listOpen()).toEqual([]);
  await swipe(1, -60);
  // The same component gets another `index`, which closes it without a gesture.
  rerender(draw('c'));
  expect(listOpen()).toEqual([]);
});
