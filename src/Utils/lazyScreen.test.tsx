import { act, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { View } from 'react-native';

import { lazyScreen } from './lazyScreen';

const load = jest.fn(async () => ({
  default: ({ name }: { name: string }) => <View accessibilityLabel={name} />,
}));
const show = (Screen: ReturnType<typeof lazyScreen<{ name: string }>>) =>
  render(
    <View>
      <Suspense>
        <Screen name="Log in" />
      </Suspense>
    </View>,
  );

test('a screen loads by itself; one that was loaded before is there at once', async () => {
  show(lazyScreen(load));
  expect(screen.queryByLabelText('Log in')).toBeNull();
  await act(async () => {});
  expect(screen.getByLabelText('Log in')).toBeTruthy();

  load.mockClear();
  const Screen = lazyScreen(load);
  await act(async () => Screen.preload());
  show(Screen);
  expect(screen.getByLabelText('Log in')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(1);
});
