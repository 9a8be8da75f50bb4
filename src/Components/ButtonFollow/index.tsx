import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { FOLLOW_STATUS_MAP, FOLLOW_STATUS_MAP_IN_FOLLOWING_PROFILE } from '@/Constants/followButton';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import { ProfileSelectors } from '@/State/Profile';
import { KivStyleSheet } from '@/Themes';

export type ButtonFollowProps = {
  userId: number;
  /** Only in the list of those whom the signed-in user follows. */
  isProfileOwnerList?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const styles = KivStyleSheet.create({ button: { width: 132, height: 36 } });

/** How the signed-in user stands to another one. Holds the place of the button that changes it. */
export const ButtonFollow = withMemo((props: ButtonFollowProps) => {
  const { userId, isProfileOwnerList = false, buttonStyle, textStyle } = props;
  const status = useAppSelector(ProfileSelectors.selectFollowStatusOfMeWithOtherUser(userId));
  const looks = isProfileOwnerList ? FOLLOW_STATUS_MAP_IN_FOLLOWING_PROFILE : FOLLOW_STATUS_MAP;
  const look = status && looks[status];
  return (
    <KivButton
      type={look?.type}
      textColor={look?.textColor}
      style={[styles.button, buttonStyle]}
      textStyle={textStyle}
    >
      {look ? t(look.label as TextKey) : ''}
    </KivButton>
  );
});
