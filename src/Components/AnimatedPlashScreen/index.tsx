/*
 * Shows a background at once and, after `show`, fades a slogan and an animation in and out over
 * it. One timer leads from `show` to `hide` and from there to `end`, which tells the parent and
 * then renders nothing more. The parent starts it through the ref.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { KivImage } from '@/Components/KivImage';
import { Images, NamedImages } from '@/Themes';

import { useStyles } from './styles';

const FADE_IN = 500;
const FADE_OUT = 1000;

export type AnimatedPlashScreenRef = {
  /** Starts the animation; it then ends by itself. Further calls change nothing. */
  show: () => void;
  /**
   * Ends it early. Called before `show`, it leaves nothing for a later `show` to do.
   */
  hide: () => void;
};

type Props = {
  ref?: Ref<AnimatedPlashScreenRef>;
  /** From the start of the fading in to the end of the fading out, in ms. */
  timeout: number;
  onImageDidShow?: () => void;
  onDidHideSplashScreen?: () => void;
};

/** Takes over from the system's launch screen, and removes itself. */
export function AnimatedPlashScreen({ ref, timeout, onImageDidShow, onDidHideSplashScreen }: Props) {
  const { styles } = useStyles();
  const [hideComponent, setHideComponent] = useState(false);
  const opacity = useSharedValue(0);
  // Moves only forward, from waiting to hiding with or without shown between. As a ref it changes
  // at once, so two calls before the next render cannot both pass.
  const stage = useRef<'waiting' | 'shown' | 'hiding'>('waiting');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const layerStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // A splash that is removed early must not call the parent afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);

  const end = () => {
    onDidHideSplashScreen?.();
    setHideComponent(true);
  };
  const hide = () => {
    if (stage.current === 'hiding') return;
    stage.current = 'hiding';
    // After an early `hide` the timer of `show` is still running, and the same ref is about to
    // hold the next one.
    clearTimeout(timer.current);
    opacity.set(withTiming(0, { duration: FADE_OUT }));
    timer.current = setTimeout(end, FADE_OUT);
  };
  const show = () => {
    if (stage.current !== 'waiting') return;
    stage.current = 'shown';
    opacity.set(withTiming(1, { duration: FADE_IN }));
    // A timeout of 2700 starts the fading out at 1700. One of 1200 would leave 200, so the full
    // fade in of 500 wins and the whole takes 1500.
    timer.current = setTimeout(hide, Math.max(FADE_IN, timeout - FADE_OUT));
  };
  useImperativeHandle(ref, () => ({ show, hide }));

  if (hideComponent) return null;
  return (
    <View style={styles.container}>
      <KivImage source={NamedImages.bg_splash_screen} style={styles.background} onLoadEnd={onImageDidShow} />
      <Animated.View style={[styles.layer, layerStyle]}>
        <KivImage source={NamedImages.sologan} style={styles.slogan} resizeMode="contain" />
        <KivImage source={Images.gifMeteor} style={styles.meteor} />
      </Animated.View>
    </View>
  );
}
