import { renderHook } from '@testing-library/react-native';

import { lifecycle } from '@/Device/lifecycle';

import { useKeepWritten } from './useKeepWritten';

test('a screen that lies below another one of the same thing does not write its older text over the newer', () => {
  const onState = jest.spyOn(lifecycle, 'onState');
  let kept = '';
  const open = () =>
    renderHook(({ text }: { text: string }) => useKeepWritten(text, (now) => void (kept = now)), {
      initialProps: { text: kept },
    });
  const below = open();
  const above = open();
  above.rerender({ text: 'Mưa' });
  for (const [tell] of onState.mock.calls.toReversed()) tell('background');
  expect(kept).toBe('Mưa');
  above.unmount();
  below.unmount();
  expect(kept).toBe('Mưa');
});
