/*
 * Checks which gesture handlers make the stack's swipe back wait, by spying on the calls that
 * reach the mocked native gesture module. Both tests render one screen in a stack navigator, let
 * pending work settle and then read the blocksHandlers settings sent by updateGestureHandler.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';

import { KivList } from '@/Components/KivList';
import { KivSwipeable } from '@/Components/KivSwipeable';
import { SwipeableBody } from '@/Components/KivSwipeable/SwipeableBody';

type Native = Record<'createGestureHandler' | 'updateGestureHandler', (...given: unknown[]) => void>;
const { default: gestures } = jest.requireMock<{ default: Native }>(
  'react-native-gesture-handler/lib/commonjs/RNGestureHandlerModule',
);

const Stack = createStackNavigator();
const Chips = () => <KivList horizontal data={[{ id: 1 }]} renderItem={() => null} />;

afterEach(() => jest.restoreAllMocks());

test('the swipe back waits for a list that scrolls sideways', async () => {
  const create = jest.spyOn(gestures, 'createGestureHandler');
  const update = jest.spyOn(gestures, 'updateGestureHandler');
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="CHIPS" component={Chips} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
  // Handlers are created with their type first and their tag second. The first one of a type is
  // taken, and a type that was never created gives undefined.
  const tagOf = (name: string) => create.mock.calls.find(([type]) => type === name)?.[1];
  // Without this check the next one could compare with an undefined tag.
  expect(tagOf('PanGestureHandler')).toBeDefined();
  expect(update).toHaveBeenCalledWith(
    tagOf('NativeViewGestureHandler'),
    expect.objectContaining({ blocksHandlers: [tagOf('PanGestureHandler')] }),
  );
});

test('a swipe closes an opened row before it leaves the screen', async () => {
  const create = jest.spyOn(gestures, 'createGestureHandler');
  const update = jest.spyOn(gestures, 'updateGestureHandler');
  const Rows = () => <KivSwipeable index={1} actionsWidth={80} renderRightActions={() => null} />;
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="ROWS" component={Rows} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
  // A missing or empty blocksHandlers counts as not waiting, since its length is undefined or 0.
  const isWaiting = () =>
    update.mock.calls.some(([, config]) => (config as { blocksHandlers?: number[] }).blocksHandlers?.length);
  // Makes sure that handlers exist at all, as the check for false would also pass if nothing had
  // been rendered.
  expect(create).toHaveBeenCalled();
  expect(isWaiting()).toBe(false);
  // Calls the handler of the row directly instead of playing a swipe.
  await act(async () => screen.UNSAFE_getByType(SwipeableBody).props.onOpen());
  expect(isWaiting()).toBe(true);
});
