import { act, renderHook } from '@testing-library/react-native';

import { useHasInternet } from './useHasInternet';

const mockProbe = jest.fn<Promise<boolean>, [string, number]>();
let mockAppState = 'active';
let mockReport: (state: { isConnected: boolean }) => void;
jest.mock('@/Device/lifecycle', () => ({ lifecycle: { state: () => mockAppState } }));
jest.mock('@/Device/network', () => ({
  network: {
    probe: (url: string, ms: number) => mockProbe(url, ms),
    onChange: (changed: typeof mockReport) => {
      mockReport = changed;
      return () => undefined;
    },
  },
}));

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('follows probes and disconnections while the app is in front', async () => {
  jest.useFakeTimers();
  const { result, unmount } = renderHook(useHasInternet);
  expect(result.current).toBeUndefined();

  mockProbe.mockResolvedValue(true);
  await pass(10_000);
  expect(result.current).toBe(true);

  let answerLate = (_isReachable: boolean) => {};
  mockProbe.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  await pass(20_000);
  act(() => mockReport({ isConnected: false }));
  answerLate(true);
  await pass(0);
  expect(result.current).toBe(false);

  act(() => mockReport({ isConnected: true }));
  expect(result.current).toBeUndefined();
  mockProbe.mockResolvedValueOnce(false);
  await pass(10_000);
  expect(result.current).toBe(true);
  mockProbe.mockResolvedValue(false);
  await pass(20_000);
  expect(result.current).toBe(false);

  mockAppState = 'background';
  mockProbe.mockClear();
  await pass(30_000);
  expect(mockProbe).not.toHaveBeenCalled();

  unmount();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
