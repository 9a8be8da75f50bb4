import type { ReactNode } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivText, type AnimatedViewStyle } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { HIT_SLOP_DEFAULT } from '@/Constants/press';
import { keyboard } from '@/Device/keyboard';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { goBack } from '@/Navigation/service';
import { Size, TEXT_TYPE } from '@/Themes';

import { BackButton } from './BackButton';
import { useStyles } from './styles';

export type HeaderProps = {
  title?: string;
  /** Otherwise the title starts right after the left component. */
  titleCenter?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  titleColor?: string;
  numberOfLines?: number;
  onPressTitle?: () => void;
  /** A glyph after the title, such as the one of something that opens. */
  titleIcon?: string;
  showGoBack?: boolean;
  iconBack?: string;
  fillColorIcon?: string;
  /** Takes the place of going back. */
  onGoBack?: () => void;
  buttonBackContainerStyle?: StyleProp<ViewStyle>;
  /** Takes the place of the back button. */
  LeftComponent?: ReactNode;
  RightComponent?: ReactNode;
  containerRightStyle?: StyleProp<ViewStyle>;
  /** An empty one leaves the bar transparent. */
  backgroundColor?: string;
  containerStyle?: AnimatedViewStyle;
  onLayout?: (event: LayoutChangeEvent) => void;
};

const startTouch = () => true;
const dismissKeyboard = () => keyboard.dismiss();

/** The bar at the top of a screen. */
export const Header = withMemo((props: HeaderProps) => {
  const { styles, dynamicColors } = useStyles();
  const {
    title,
    titleCenter = true,
    numberOfLines = 1,
    showGoBack = true,
    iconBack = 'back-outline',
    backgroundColor = dynamicColors.white,
    LeftComponent,
  } = props;
  const leftWidth = useSharedValue(0);
  const rightWidth = useSharedValue(0);

  // The title lies over the whole bar: it leaves the ends free, or a long one would run under the buttons.
  const titleArea = useAnimatedStyle(() => {
    const [left, right] = [leftWidth.get(), rightWidth.get()];
    const widest = Math.max(left, right);
    return titleCenter
      ? { alignItems: 'center', paddingLeft: widest, paddingRight: widest }
      : { alignItems: 'flex-start', paddingLeft: left, paddingRight: right };
  });

  const leave = () => {
    keyboard.dismiss();
    if (props.onGoBack) props.onGoBack();
    else goBack();
  };
  const titleText = !!title && (
    <KivText
      type={TEXT_TYPE.HEADING_4}
      numberOfLines={numberOfLines}
      ellipsizeMode="tail"
      accessibilityRole={props.onPressTitle ? undefined : 'header'}
      style={[styles.title, props.titleStyle, !!props.titleColor && { color: props.titleColor }]}
    >
      {title}
    </KivText>
  );
  const backButton = showGoBack && (
    <BackButton
      icon={iconBack}
      iconColor={props.fillColorIcon}
      style={props.buttonBackContainerStyle}
      onPress={leave}
    />
  );

  return (
    <Animated.View
      style={[styles.container, !!backgroundColor && { backgroundColor }, props.containerStyle]}
      onLayout={props.onLayout}
      onStartShouldSetResponder={startTouch}
      onResponderRelease={dismissKeyboard}
    >
      <View style={styles.wrapper}>
        <Animated.View style={[styles.wrapperCenter, titleArea]} pointerEvents="box-none">
          {props.onPressTitle ? (
            <TouchableScale
              hitSlop={HIT_SLOP_DEFAULT}
              style={styles.titleButton}
              onPress={props.onPressTitle}
            >
              {titleText}
              {!!props.titleIcon && (
                <KivIcon name={props.titleIcon} size={Size.font12} style={styles.titleIcon} />
              )}
            </TouchableScale>
          ) : (
            titleText
          )}
        </Animated.View>
        <View onLayout={({ nativeEvent }) => leftWidth.set(nativeEvent.layout.width)}>
          {LeftComponent ?? backButton}
        </View>
        <View
          style={props.containerRightStyle}
          onLayout={({ nativeEvent }) => rightWidth.set(nativeEvent.layout.width)}
        >
          {props.RightComponent}
        </View>
      </View>
    </Animated.View>
  );
});
