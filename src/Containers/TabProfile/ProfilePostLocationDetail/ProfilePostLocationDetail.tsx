import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ScreenOf } from '@/Navigation/service';

import { PostGroupsScreen } from '../components/PostGroupsScreen';
import { usePostsByArea } from '../components/usePostGroups';

type Props = ScreenOf<'PROFILE_POST_LOCATION_DETAIL'>;

/** The user's posts in one country, by area. */
export const ProfilePostLocationDetail = withMemo(({ route }: Props) => {
  const country = route.params?.keyCountry ?? '';
  const pages = usePostsByArea(country);
  return <PostGroupsScreen title={country} pages={pages} />;
});
