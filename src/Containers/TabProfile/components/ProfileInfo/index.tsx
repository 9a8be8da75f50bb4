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
  /** Shows a way back. The user's own profile needs one too when it was opened from another screen. */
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
