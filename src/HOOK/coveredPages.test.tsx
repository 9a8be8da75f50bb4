import type { Action } from '@reduxjs/toolkit';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { Provider } from 'react-redux';

import { PAGE_LIMIT } from '@/Config/paging';
import { FriendActions, FriendSelectors } from '@/State/Friend';
import { PostActions } from '@/State/Post';
import { ProfileActions, ProfileSelectors } from '@/State/Profile';
import { settle, startStore } from '@/State/testStore';

import { useAppDispatch, useAppSelector } from './useAppStore';
import { usePages } from './usePages';

const userId = 7;
const PAGE = PAGE_LIMIT.NORMAL;
const toDeleted = (postId: number) => PostActions.deletePostSuccess({ postId, postType: 'EXPERIENCE' });
const toHidden = (id: number) => PostActions.updatePostSuccess({ id, showOnMode: 'COMMUNITY' });

/** The user's own posts. */
const usePosts = () => {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(ProfileSelectors.selectPostAllByUserId(userId));
  const total = useAppSelector(ProfileSelectors.selectCountPostAllByUserId(userId));
  return usePages({
    rows,
    hasMore: rows.length < total,
    ask: ({ offset, callback }) => dispatch(ProfileActions.getPostAllRequest({ userId, offset, callback })),
  });
};

const useFriends = () => {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(FriendSelectors.selectFriendList);
  const total = useAppSelector(FriendSelectors.selectFriendTotal);
  return usePages({
    rows,
    hasMore: rows.length < total,
    ask: ({ offset, callback }) => dispatch(FriendActions.getFriendListRequest({ q: '', offset, callback })),
  });
};

/** A list, as a screen shows it that has read three pages and lies under another one. */
const readAndCover = async (useList: typeof usePosts | typeof useFriends = usePosts) => {
  let ids = Array.from({ length: 4 * PAGE }, (_, index) => 1000 - index);
  type Page = { filter: { offset: number; limit: number } };
  const getPage = ({ filter: { offset, limit } }: Page) => ({
    count: ids.length,
    data: ids.slice(offset, offset + limit).map((id) => ({ id, creator: { id: userId } })),
  });
  const store = startStore({ getPostAll: getPage, findFriendByUserId: getPage });
  store.dispatch(
    ProfileActions.login({ token: 'T', refreshToken: 'R', currentUser: { id: userId }, isSetPassword: true }),
  );
  let isFocused = true;
  const navigation = { isFocused: () => isFocused, addListener: () => () => {} };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}>
        {children}
      </NavigationContext>
    </Provider>
  );
  const open = () => renderHook<ReturnType<typeof useList>, unknown>(useList, { wrapper });
  const { result } = open();
  const change = (work: () => void) =>
    act(async () => {
      work();
      await settle();
    });
  await change(() => {});
  while (result.current.rows.length < 3 * PAGE) await change(() => result.current.ON_LOAD_MORE());
  isFocused = false;
  return {
    ids,
    change,
    /** How many rows the screen shows, and which of those in question are among them. */
    see: (...asked: number[]) => {
      const shown = result.current.rows.map(({ id }) => id);
      return [shown.length, asked.filter((id) => shown.includes(id))];
    },
    /** The service no longer gives them; `tell` is how the app hears of it, if it does. */
    remove(gone: number[], tell?: (postId: number) => Action) {
      ids = ids.filter((id) => !gone.includes(id));
      return change(() => {
        if (tell) for (const id of gone) store.dispatch(tell(id));
      });
    },
    openAnother() {
      open();
      return change(() => {});
    },
    comeBack: () => (isFocused = true),
    readOn: () => change(() => result.current.ON_LOAD_MORE()),
  };
};

test.each([
  ['deleted', toDeleted],
  ['hidden', toHidden],
])('posts that are %s under another screen stay away, also the last ones', async (_how, tell) => {
  const list = await readAndCover();
  const last = list.ids.slice(3 * PAGE - 3, 3 * PAGE);
  await list.remove(last, tell);
  expect(list.see(...last)).toEqual([3 * PAGE - 3, []]);
  await list.remove(list.ids.slice(0, 1), toDeleted);
  await list.openAnother();
  expect(list.see(...last)).toEqual([3 * PAGE - 4, []]);
});

test('rows that a second screen of the kind has not read stay until they have been read again', async () => {
  const list = await readAndCover();
  await list.openAnother();
  expect(list.see()).toEqual([3 * PAGE, []]);
  const gone = list.ids.slice(PAGE + 2, PAGE + 5);
  await list.remove(gone);
  await list.remove(list.ids.slice(0, 1), toDeleted);
  list.comeBack();
  expect(list.see(...gone)).toEqual([3 * PAGE - 1, gone]);
  await list.readOn();
  expect(list.see(...gone)).toEqual([3 * PAGE - 4, []]);
});

test('so do people, whose first page is there again before it comes', async () => {
  const list = await readAndCover(useFriends);
  const known = list.see();
  await list.openAnother();
  expect(list.see()).toEqual(known);
});
