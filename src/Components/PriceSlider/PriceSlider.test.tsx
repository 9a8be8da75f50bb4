/*
 * Drives the slider through its fields and accessibility actions, and compares the texts on screen
 * with the shared values the caller holds. It covers typed amounts that collide, typing digit by
 * digit, and a drag faster than the throttle.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import { startStore } from '@/State/testStore';

import { PriceSlider } from '.';

/**
 * `read` gives the amounts as the caller sees them at that moment.
 */
const start = (from: number, to: number) => {
  setLocale('en');
  const [fromPrice, toPrice] = [makeMutable(from), makeMutable(to)];
  const onValuesChangeFinish = jest.fn();
  render(
    <Provider store={startStore({})}>
      <PriceSlider {...{ fromPrice, toPrice, onValuesChangeFinish }} />
    </Provider>,
  );
  return { onValuesChangeFinish, read: () => [fromPrice.get(), toPrice.get()] };
};
const shown = () => ['From', 'To'].map((name) => screen.getByLabelText(name).props.value);

// Each row starts from 200,000 to 500,000 and lists the two texts expected after a single change.
test.each([
  ['From', '300,000', ['300,000', '500,000']],
  ['From', '500000', ['500,000', '700,000']],
  ['From', '', ['0', '500,000']],
  ['To', '300,000 x', ['200,000', '300,000']],
  ['To', '150000', ['0', '150,000']],
  ['To', '20000000', ['200,000', '20,000,000']],
])('%s: %s', (field, text, amounts) => {
  const { onValuesChangeFinish, read } = start(200_000, 500_000);
  fireEvent.changeText(screen.getByLabelText(field), text);
  expect(shown()).toEqual(amounts);
  // One change makes one report, equal to what the shared values hold.
  expect(onValuesChangeFinish.mock.calls).toEqual([[read()]]);
});

test('the first digits of an amount do not cost the other one', () => {
  start(200_000, 500_000);
  const field = screen.getByLabelText('To');
  fireEvent(field, 'focus');
  // The texts up to "90,000" each push the low amount to 0; "900,000" brings 200,000 back, because
  // it is measured against the amounts at focus.
  for (const text of ['', '9', '90', '900', '9000', '90,000', '900,000']) fireEvent.changeText(field, text);
  expect(shown()).toEqual(['200,000', '900,000']);
});

test('a quick drag ends with its last values, in the texts too', () => {
  // Faked before the first move, so that the throttle's pause runs on the test's clock.
  jest.useFakeTimers();
  const { onValuesChangeFinish, read } = start(0, 10_000_000);
  const [low] = screen.getAllByLabelText('Price');
  const move = () => fireEvent(low, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  move();
  move();
  // The second move falls within the pause, yet its amount is already stored, since the end of the
  // change flushes it.
  expect(read()).toEqual([1_000_000, 10_000_000]);
  expect(onValuesChangeFinish).toHaveBeenLastCalledWith(read());
  act(() => jest.runAllTimers());
  expect(shown()).toEqual(['1,000,000', '10,000,000']);
  jest.useRealTimers();
});
