import type { Action } from '@reduxjs/toolkit';

import type { PageRequest } from '@/HOOK/usePages';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { PostList } from './PostList';
import { SOURCES, type PostListParams } from './sources';

type ScreenProps = { route: { params: PostListParams } };

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => ({
  userId: params.userId ?? ProfileSelectors.selectCurrentUserId(store) ?? 0,
  isOwn: true,
  ...SOURCES[params.type].read(store, params),
});
const mapDispatchToProps = (dispatch: (action: Action) => unknown, { route: { params } }: ScreenProps) => ({
  getPostList: (page: PageRequest, userId: number) =>
    void dispatch(SOURCES[params.type].ask(page, { ...params, userId })),
  clearData: () => {
    const clear = SOURCES[params.type].clear;
    if (clear) dispatch(clear());
  },
});

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(PostList);
