import { act, renderHook } from '@testing-library/react-native';

import { MENTION_TYPE } from '@/Config/posts';
import { keyboard } from '@/Device/keyboard';

import { useCursorInView } from './useCursorInView';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: () => undefined,
}));

test('the list of people goes with the keyboard, and is back when the user types on', () => {
  const listeners: (() => void)[] = [];
  jest.spyOn(keyboard, 'onHide').mockImplementation((listener) => {
    listeners.push(listener);
    return () => undefined;
  });
  const { result } = renderHook(() => useCursorInView(true));
  const type = (keyword: string) =>
    act(() =>
      result.current.textProps.onShowSuggest(MENTION_TYPE.USER, { keyword, cursor: 2, choose: jest.fn() }),
    );
  const getKeyword = () => result.current.suggestion?.valueMention;

  type('A');
  expect(getKeyword()).toBe('A');
  act(() => listeners.forEach((hide) => hide()));
  expect(getKeyword()).toBeUndefined();
  type('An');
  expect(getKeyword()).toBe('An');
});
