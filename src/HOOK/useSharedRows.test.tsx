import { renderHook } from '@testing-library/react-native';

import { useSharedRows } from './useSharedRows';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

const [own, others] = [[{ id: 1 }], [{ id: 2 }]];
type Given = { rows: readonly object[]; isOwn: boolean };

test('a screen keeps its rows while another one has the list, and needs them again on its return', () => {
  const clear = jest.fn();
  const { result, rerender, unmount } = renderHook(
    ({ rows, isOwn }: Given) => useSharedRows(rows, isOwn, clear),
    { initialProps: { rows: others, isOwn: false } },
  );
  expect(result.current).toEqual({ rows: [], isNeeded: true });
  rerender({ rows: own, isOwn: true });
  mockIsFocused = false;
  rerender({ rows: others, isOwn: false });
  expect(result.current).toEqual({ rows: own, isNeeded: false });
  mockIsFocused = true;
  rerender({ rows: others, isOwn: false });
  expect(result.current).toEqual({ rows: own, isNeeded: true });

  unmount();
  expect(clear).not.toHaveBeenCalled();
});

test('a screen that closes empties the list that it has', () => {
  const clear = jest.fn();
  renderHook(() => useSharedRows(own, true, clear)).unmount();
  expect(clear).toHaveBeenCalledTimes(1);
});
