import { useLayoutEffect } from 'react';

import { useAppDispatch } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ScreenOf } from '@/Navigation/service';
import { ProfileActions } from '@/State/Profile';

import { PostGroupsScreen } from '../components/PostGroupsScreen';
import { usePostsByArea } from '../components/usePostGroups';

type Props = ScreenOf<'PROFILE_POST_LOCATION_DETAIL'>;

/** The user's posts in one country, by area. */
export const ProfilePostLocationDetail = withMemo(({ route }: Props) => {
  const dispatch = useAppDispatch();
  const country = route.params?.keyCountry ?? '';
  const pages = usePostsByArea(country);
  useLayoutEffect(() => () => void dispatch(ProfileActions.resetPostLocationDetail()), [dispatch]);
  return <PostGroupsScreen title={country} pages={pages} />;
});
