import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { FOLLOW_STATUS } from '@/Config/follow';
import { FOLLOW_STATUS_MAP, FOLLOW_STATUS_MAP_IN_FOLLOWING_PROFILE } from '@/Constants/followButton';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileSelectors } from '@/State/Profile';
import { KivStyleSheet } from '@/Themes';

import { useButtonFollowLogic } from './ButtonFollow.logic';
import { UnfollowQuestion } from './UnfollowQuestion';

type ButtonFollowProps = {
  userId: number;
  /** Only in the list of those whom the signed-in user follows. */
  isProfileOwnerList?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const styles = KivStyleSheet.create({ button: { width: 132, height: 36, paddingHorizontal: 4 } });

/** How the signed-in user stands to another one; a press changes it. */
export const ButtonFollow = withMemo((props: ButtonFollowProps) => {
  const { userId, isProfileOwnerList = false, buttonStyle, textStyle } = props;
  const followStatus = useAppSelector(ProfileSelectors.selectFollowStatusOfMeWithOtherUser(userId));
  const { handlers, question, loading } = useButtonFollowLogic({ userId, isProfileOwnerList, followStatus });
  // The looks of that list say "Following" of everybody, also while somebody is being taken off it. Whoever was
  // unfollowed elsewhere, such as on another phone, gets the usual "Follow".
  const isListed = isProfileOwnerList && (loading || followStatus !== FOLLOW_STATUS.NONE);
  const looks = isListed ? FOLLOW_STATUS_MAP_IN_FOLLOWING_PROFILE : FOLLOW_STATUS_MAP;
  const look = followStatus && looks[followStatus];

  // The place of a user who is still being loaded.
  if (!look) return <View style={[styles.button, buttonStyle]} />;
  return (
    <>
      <KivButton
        type={look.type}
        loading={loading}
        isOnlyIcon={loading}
        style={[styles.button, buttonStyle]}
        textStyle={textStyle}
        onPress={() => void handlers.ON_PRESS_BUTTON()}
      >
        {t(look.label)}
      </KivButton>
      <UnfollowQuestion question={question} onApprove={handlers.ON_UN_FOLLOW} />
    </>
  );
});
