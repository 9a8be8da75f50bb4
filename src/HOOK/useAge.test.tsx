import { act, renderHook } from '@testing-library/react-native';

import { setLocale } from '@/Locales';

import { useAge } from './useAge';

test('the age of something goes on while it is shown', () => {
  jest.useFakeTimers();
  setLocale('en');
  const date = new Date(Date.now() - 60_000).toISOString();
  const { result } = renderHook(() => useAge(date));
  const first = result.current;
  act(() => jest.advanceTimersByTime(4 * 60_000));
  expect([first, result.current]).toEqual(['1 minute', '5 minutes']);
});
