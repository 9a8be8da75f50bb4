import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { Images, Size, TEXT_TYPE } from '@/Themes';
import { getCurrentUserId } from '@/Utils/currentUser';

import { useStyles } from './styles';

type NameBadgeProps = {
  name?: string;
  userId?: number;
  userLabel?: { first1000?: boolean | null } | null;
  typeText?: TEXT_TYPE;
  colorText?: string;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** Called before the profile opens. */
  onPress?: () => void;
  onLongPress?: () => void;
  /** Goes on behind the name, in the same text. */
  children?: ReactNode;
};

/** A user's name with the badge of the first thousand users; a press opens the profile. */
export const NameBadge = withMemo((props: NameBadgeProps) => {
  const { name = '', userId, userLabel, typeText = TEXT_TYPE.TITLE_1, disabled = false } = props;
  const { styles, dynamicColors } = useStyles();

  const openProfile = () => {
    if (!getCurrentUserId()) {
      RequireLoginService.show();
      return;
    }
    if (!userId) return;
    props.onPress?.();
    push(ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true });
  };

  return (
    <ButtonPreventDoubleClick
      disabled={disabled}
      // A button that is off would take the presses that are meant for the row around it.
      accessibilityRole={disabled ? 'none' : undefined}
      style={[styles.row, props.containerStyle]}
      onPress={openProfile}
      delayLongPress={500}
      onLongPress={props.onLongPress}
    >
      <KivText
        type={typeText}
        color={props.colorText ?? dynamicColors.black}
        numberOfLines={props.numberOfLines}
        lineHeight={Size.width22}
        style={[styles.name, props.textStyle]}
      >
        {name}
        {props.children}
      </KivText>
      {!!userLabel?.first1000 && (
        <>
          <KivText> </KivText>
          <KivImage source={Images.yellowTick} style={styles.badge} />
        </>
      )}
    </ButtonPreventDoubleClick>
  );
});
