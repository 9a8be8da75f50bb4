import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';

import { KivList } from '@/Components/KivList';

type Native = Record<'createGestureHandler' | 'updateGestureHandler', (...given: unknown[]) => void>;
const { default: gestures } = jest.requireMock<{ default: Native }>(
  'react-native-gesture-handler/lib/commonjs/RNGestureHandlerModule',
);

const Stack = createStackNavigator();
const Chips = () => <KivList horizontal data={[{ id: 1 }]} renderItem={() => null} />;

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
  const tagOf = (name: string) => create.mock.calls.find(([type]) => type === name)?.[1];
  expect(tagOf('PanGestureHandler')).toBeDefined();
  expect(update).toHaveBeenCalledWith(
    tagOf('NativeViewGestureHandler'),
    expect.objectContaining({ blocksHandlers: [tagOf('PanGestureHandler')] }),
  );
});
