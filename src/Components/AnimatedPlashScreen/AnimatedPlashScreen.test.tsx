/*
 * Follows the splash through its whole time with fake timers, and calls `show` a second time on
 * the way to prove that this does not start the count again.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';

import { AnimatedPlashScreen, type AnimatedPlashScreenRef } from '.';

test('the splash goes after its time, once, however often it is shown', () => {
  jest.useFakeTimers();
  const ref = createRef<AnimatedPlashScreenRef>();
  const onHidden = jest.fn();
  const { toJSON } = render(
    <AnimatedPlashScreen ref={ref} timeout={2700} onDidHideSplashScreen={onHidden} />,
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  act(() => ref.current?.show());
  wait(300);
  act(() => ref.current?.show());
  // 300 and 2399 make 2699, one short of the timeout. Had the second `show` restarted the timer,
  // the end would come at 3000.
  wait(2399);
  expect(onHidden).not.toHaveBeenCalled();
  wait(1);
  expect(toJSON()).toBeNull();
  wait(5000);
  expect(onHidden).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
