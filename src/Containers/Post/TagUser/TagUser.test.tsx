/*
 * Runs the hook alone with a mocked request and follows one selection from full, through a refused
 * attempt, to an accepted one.
 */
import { act, renderHook } from '@testing-library/react-native';

import { goBack } from '@/Navigation/service';
import { showErrorMessage } from '@/Utils/flashMessage';

import type { Props } from '.';
import { useTagUserLogic } from './TagUser.logic';

jest.mock('@/HOOK/useAskingUser', () => ({ useAskingUser: () => 1 }));
jest.mock('@/Navigation/service', () => ({ goBack: jest.fn() }));
jest.mock('@/Utils/flashMessage', () => ({ showErrorMessage: jest.fn() }));

const user = (id: number) => ({ id, name: `Friend ${id}` });

test('all friends can be reached, and up to 200 are handed back in the order of choosing', () => {
  const onNext = jest.fn();
  const listUserSelected = Array.from({ length: 200 }, (_, index) => user(index + 1));
  const props = {
    friendList: [user(2), user(300)],
    friendTotal: 3,
    getFriendList: jest.fn(({ callback }) => callback()),
    navigation: { isFocused: () => true },
    route: { params: { listUserSelected, onNext } },
  } as unknown as Props;
  const { result } = renderHook(() => useTagUserLogic(props));
  const { handlers } = result.current;
  act(() => result.current.pages.ON_LOAD_MORE());
  // Two rows of three are loaded, so the next page begins at offset 2.
  expect(props.getFriendList).toHaveBeenLastCalledWith(expect.objectContaining({ q: '', offset: 2 }));

  // User 300 is the 201st, so the message appears once and onNext is not called.
  act(() => handlers.ON_PRESS_USER(user(300)));
  act(() => handlers.ON_NEXT());
  expect([jest.mocked(showErrorMessage).mock.calls.length, onNext.mock.calls.length]).toEqual([1, 0]);

  // The first press takes user 2 out of the 201, the removal of user 1 leaves 199, and the second
  // press puts user 2 back at the end, which makes 200.
  act(() => handlers.ON_PRESS_USER(user(2)));
  act(() => handlers.ON_REMOVE_SELECTED(1));
  act(() => handlers.ON_PRESS_USER(user(2)));
  act(() => handlers.ON_NEXT());
  const [chosen] = onNext.mock.lastCall;
  expect(chosen).toHaveLength(200);
  expect(chosen.slice(-3)).toEqual([user(200), user(300), user(2)]);
  expect(goBack).toHaveBeenCalledTimes(1);
});
