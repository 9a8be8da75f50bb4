import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewProps,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { KivText, type AnimatedViewStyle, type ViewAnimations } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { LOOKS, type EMPTY_STATE_TYPE } from './kinds';
import { styles } from './styles';

type EmptyStateProps = Omit<ViewProps, 'style'> &
  ViewAnimations & {
    /** Gives the picture and the text unless they are given themselves. */
    type?: EMPTY_STATE_TYPE;
    image?: ImageSourcePropType;
    imageStyle?: StyleProp<ImageStyle>;
    /** Already translated. */
    text?: string;
    textType?: TEXT_TYPE;
    textStyle?: StyleProp<TextStyle>;
    style?: AnimatedViewStyle;
    children?: ReactNode;
  };

/** What a list shows in place of its rows when it has none. */
export const EmptyState = withMemo((props: EmptyStateProps) => {
  const { type, image, imageStyle, text, textStyle, style, children, ...rest } = props;
  const { textType = TEXT_TYPE.HEADING_4, ...boxProps } = rest;
  const look = type === undefined ? {} : LOOKS[type];
  const picture = image ?? look.image;
  const shownText = text ?? t(look.text);

  return (
    <Animated.View {...boxProps} style={[styles.box, style]}>
      {picture !== undefined && (
        <Image source={picture} resizeMode="contain" style={[look.imageStyle, imageStyle]} alt="" />
      )}
      {!!shownText && (
        <KivText type={textType} style={[styles.text, textStyle]}>
          {shownText}
        </KivText>
      )}
      {children}
    </Animated.View>
  );
});
