import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, View } from 'react-native';

import { OnScreen } from '@/Device/screen';
import { insets } from '@/Themes/insets';

import { getStylesHook } from './getStylesHook';

// The system has started the app for a push message alone.
jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: { currentState: 'background', addEventListener: jest.fn(() => ({ remove() {} })) },
}));
test('nothing is drawn before the app is in front and measured; styles follow the bars of the system', () => {
  const makeTable = jest.fn(() => ({ bar: { _paddingTop: insets.top, _paddingBottom: insets.bottom } }));
  let useStyles: ReturnType<typeof getStylesHook> | undefined;
  const Bar = () => <View testID="bar" style={useStyles!().styles.bar} />;
  render(
    <View>
      <OnScreen>
        {() => {
          useStyles ??= getStylesHook(makeTable);
          return <Bar />;
        }}
      </OnScreen>
    </View>,
  );
  const areas = () => screen.UNSAFE_queryAllByType('RNCSafeAreaProvider' as never);
  const measure = (top: number, bottom: number, width = 400) => {
    const frame = { x: 0, y: 0, width, height: 800 };
    const event = { nativeEvent: { frame, insets: { top, right: 0, bottom, left: 0 } } };
    fireEvent(areas()[0]!, 'insetsChange', event);
    return screen.getByTestId('bar').props.style;
  };

  expect(areas()).toEqual([]);
  act(() =>
    jest.mocked(AppState.addEventListener).mock.calls.forEach(([, changed]) => changed('active' as never)),
  );
  expect(makeTable).not.toHaveBeenCalled();
  expect(measure(40, 48)).toEqual({ paddingTop: 40, paddingBottom: 48 });
  // The user chose gestures in place of buttons, and a picture in front hides the status bar.
  expect(measure(0, 24)).toEqual({ paddingTop: 40, paddingBottom: 24 });
  expect(measure(0, 24, 800)).toEqual({ paddingTop: 0, paddingBottom: 24 });
});
