/*
 * Connects the list screen to the source that its route's type names: `read` fills the props, and
 * `ask` and `clear` become dispatching callbacks.
 */
import type { Action } from '@reduxjs/toolkit';

import type { PageRequest } from '@/HOOK/usePages';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { PostList } from './PostList';
import { SOURCES, type PostListRoute } from './sources';

type ScreenProps = { route: PostListRoute };

/**
 * The source is spread last, so that its own `isOwn` replaces the default of true.
 */
const mapStateToProps = (store: RootState, { route }: ScreenProps) => ({
  userId: route.params.userId ?? ProfileSelectors.selectCurrentUserId(store) ?? 0,
  isOwn: true,
  ...SOURCES[route.params.type].read(store, route),
});
const mapDispatchToProps = (dispatch: (action: Action) => unknown, { route }: ScreenProps) => {
  // `clear` is optional; for a source without it, `clearData` does nothing.
  const { ask, clear } = SOURCES[route.params.type];
  return {
    getPostList: (page: PageRequest, userId: number) => void dispatch(ask(page, route, userId)),
    clearData: () => void (clear && dispatch(clear(route))),
  };
};

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(PostList);
