import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KivText, type KivTextProps } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, TEXT_TYPE } from '@/Themes';

import { styles } from './styles';

type NumberBadgeProps = Omit<KivTextProps, 'style' | 'children' | 'parse'> & {
  value?: number;
  /** Greater values show as this one with a plus. */
  maxValue?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A red disc with a count. */
export const NumberBadge = withMemo((props: NumberBadgeProps) => {
  const {
    value = 0,
    maxValue = 9,
    type = TEXT_TYPE.TIPS_3,
    color,
    textStyle,
    containerStyle,
    ...rest
  } = props;
  return (
    <View style={[styles.container, containerStyle]}>
      <KivText type={type} color={color ?? Colors.white} style={[styles.text, textStyle]} {...rest}>
        {value > maxValue ? `${maxValue}+` : value}
      </KivText>
    </View>
  );
});
