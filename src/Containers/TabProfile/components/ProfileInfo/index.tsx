import { View } from 'react-native';

import { useAppSelector } from '@/HOOK/useAppStore';
import type { LoadedRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { ProfileSelectors } from '@/State/Profile';

import { Banner } from './Banner';
import { Description } from './Description';

export { BANNER_HEIGHT } from './styles';

export type ProfileInfoProps = {
  userId: number;
  /** Blocked by one of the two, or gone. */
  isNotAvailable?: boolean;
  /** Also one's own profile can have been opened from another screen. */
  isGoBack?: boolean;
  /** Given while little more than the name is known. */
  load?: LoadedRecord;
  onPressBanner?: () => void;
  onPressAvatar?: () => void;
  onPressFollowers?: () => void;
  onPressFollowings?: () => void;
};

/** The top of a profile. */
export const ProfileInfo = withMemo((props: ProfileInfoProps) => {
  const isOwner = useAppSelector(ProfileSelectors.selectCurrentUserId) === props.userId;
  return (
    <View>
      <Banner {...props} isOwner={isOwner} />
      <Description {...props} isOwner={isOwner} />
    </View>
  );
});
