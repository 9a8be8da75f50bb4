import { act, renderHook } from '@testing-library/react-native';

import { UserActionType } from '@/Config/userActions';
import { lifecycle } from '@/Device/lifecycle';
import type { AppState } from '@/Device/lifecycle/types';

import { useBackupUserAction } from './useBackupUserAction';

const mockDispatch = jest.fn();
jest.mock('./useAppStore', () => ({ useAppDispatch: () => mockDispatch }));

let mockBlur: () => void;
const mockNavigation = {
  addListener: (_: string, listener: () => void) => {
    mockBlur = listener;
    return () => undefined;
  },
};
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

test('the position is kept when the screen is covered and when the app leaves the foreground', () => {
  let change: (state: AppState) => void = () => undefined;
  jest.spyOn(lifecycle, 'state').mockReturnValue('active');
  jest.spyOn(lifecycle, 'onState').mockImplementation((listener) => {
    change = listener;
    return () => undefined;
  });
  let position: number | undefined;
  const action = { identify: 'a.mp4', content: () => position, actionType: UserActionType.PLAYER_PLAY_TIME };
  renderHook(() => useBackupUserAction(action));
  const saved = () => mockDispatch.mock.calls.splice(0).map(([{ payload }]) => payload.backupTime);

  act(() => mockBlur());
  expect(saved()).toEqual([]);
  position = 0;
  act(() => mockBlur());
  position = 7000;
  // Phones are "inactive" on their way to the background.
  act(() => ['inactive', 'background', 'active'].forEach((state) => change(state as AppState)));
  expect(saved()).toEqual([0, 7000]);
});
