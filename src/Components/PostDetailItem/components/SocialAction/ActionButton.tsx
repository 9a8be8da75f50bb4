import type { StyleProp, ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage, type PictureInput } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { getPressedState } from '@/Device/pressedState';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Props = {
  /** Also the name for screen readers, where it is not drawn. */
  label: string;
  color?: string;
  showLabel?: boolean;
  icon: string;
  iconSize?: number;
  iconColor?: string;
  /** Stands in place of the icon. */
  picture?: PictureInput;
  isSelected?: boolean;
  /** There is nothing left to do. */
  isDone?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  onLongPress?: () => void;
};

/** It takes no children: as long as its properties stay, a row that shows another post can leave it as it is. */
export const ActionButton = withMemo((props: Props) => {
  const { label, color, showLabel, icon, iconSize = Size.font20, iconColor, picture, isSelected } = props;
  const { styles } = useStyles();
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      isIdle={props.isDone}
      style={[styles.button, props.style]}
      accessibilityLabel={label}
      {...getPressedState(isSelected)}
      onPress={props.onPress}
      onLongPress={props.onLongPress}
    >
      {picture ? (
        <KivImage source={picture} resizeMode="contain" style={styles.face} />
      ) : (
        <KivIcon name={icon} size={iconSize} color={iconColor} style={styles.icon} />
      )}
      {showLabel && (
        <KivText type={TEXT_TYPE.TIPS_4} color={color} numberOfLines={1} style={styles.label}>
          {label}
        </KivText>
      )}
    </ButtonPreventDoubleClick>
  );
});
