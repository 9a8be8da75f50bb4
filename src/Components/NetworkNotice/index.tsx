import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useClearPlace } from '@/Components/FlashMessage/useClearPlace';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { useHasInternet } from '@/HOOK/useHasInternet';
import { useKeepClear } from '@/HOOK/useKeepClear';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { listBanners, listenToBanners } from '@/Utils/banners';

import { setNoticeShown } from './isNoticeShown';
import { useStyles } from './styles';

/** Milliseconds after the start in which there is no notice: a phone is rarely connected at once. */
const QUIET_START = 3000;
const OUT_OF_SIGHT = Size.width150;

/**
 * Slides up above the tab bar, and above a control that it would cover, while the internet cannot be reached; a
 * press sends it away until the next loss.
 */
export const NetworkNotice = withMemo(() => {
  const { styles } = useStyles();
  const isLost = useHasInternet() === false;
  const [isSentAway, setIsSentAway] = useState(false);
  if (isSentAway && !isLost) setIsSentAway(false);
  const text = t('errors.network.unavailable');
  /** A failed press says the same in a banner. */
  const isSaid =
    useSyncExternalStore(listenToBanners, listBanners, listBanners).at(-1)?.options.message === text;
  const isShown = isLost && !isSentAway && !isSaid;
  const bar = useRef<View>(null);
  useKeepClear(bar, isShown);
  useEffect(() => {
    setNoticeShown(isShown);
    return () => setNoticeShown(false);
  }, [isShown]);
  const { rise, isAtRest, onLayout } = useClearPlace(undefined, bar, isShown);
  const offset = useSharedValue(OUT_OF_SIGHT);
  const opacity = useSharedValue(0);

  useEffect(() => {
    const timer = setTimeout(() => opacity.set(1), QUIET_START);
    return () => clearTimeout(timer);
  }, [opacity]);
  useEffect(() => {
    offset.set(withTiming(isShown ? -rise : OUT_OF_SIGHT));
  }, [isShown, rise, offset]);

  const placeStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));

  return (
    <View
      style={[styles.screen, !isAtRest && { pointerEvents: 'none' }]}
      aria-hidden={!isShown}
      accessibilityLiveRegion="polite"
    >
      <Animated.View ref={bar} style={[styles.place, placeStyle]} onLayout={onLayout}>
        <TouchableScale
          style={styles.bar}
          minScale={0.97}
          // A browser would scroll the waiting notice into sight.
          focusable={isShown}
          onPress={() => setIsSentAway(true)}
        >
          <KivIcon name="bansvg" color={Colors.crimson} />
          <KivText type={TEXT_TYPE.BODY_1} style={[styles.text, { color: Colors.crimson }]}>
            {text}
          </KivText>
        </TouchableScale>
      </Animated.View>
    </View>
  );
});
