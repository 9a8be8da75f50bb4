/*
 * Shows the steps of `dataStep` as pages to swipe through, with a drifting picture behind them and
 * dots and a button in front. The logic hook owns the scroll position and the current step; this
 * component passes the shared offset on to the dots and picks the button by the step. Since pages,
 * dots and button read the same list, a new entry there appears in all three.
 */
import { ScrollView, View } from 'react-native';
import Animated, { ZoomInRotate } from 'react-native-reanimated';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { ScreenStatusBar } from '@/Components/ScreenStatusBar';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images } from '@/Themes';

import type { Props } from '.';
import { Indicator, StepView } from './components';
import { dataStep } from './dataStep';
import { useOnboardingLogic } from './Onboarding.logic';
import { useStyles } from './Onboarding.styles';

/** The introduction that a new installation begins with. */
export const Onboarding = withMemo((props: Props) => {
  const { styles, barStyle } = useStyles();
  const { state, handlers, scrollViewRef, contentOffsetX, backgroundImageStyle } = useOnboardingLogic(props);
  // Steps count from 1 and the list from 0, so step 1 reads entry 0. The `!` relies on the step
  // staying within the list.
  const { buttonText, buttonType } = dataStep[state.currentStep - 1]!;

  // Later children lie on top, so the background must come before the pager. Its drift and its
  // entrance are on two nested views because both animate the transform. The dots let touches
  // through, so a swipe that begins on them still reaches the pager. A throttle of 16 ms allows
  // about 60 scroll events a second, enough for the dots to follow smoothly.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle={barStyle} />
      <Animated.View style={[styles.background, backgroundImageStyle]}>
        <Animated.View entering={ZoomInRotate}>
          <KivImage source={Images.onboarding_bg} style={styles.backgroundPicture} />
        </Animated.View>
      </Animated.View>
      <ScrollView
        ref={scrollViewRef}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handlers.ON_SCROLL}
        style={styles.pager}
      >
        {dataStep.map(({ id, image, title, description, color }) => (
          <StepView key={id} image={image} title={title} description={description} color={color} />
        ))}
      </ScrollView>
      <View style={styles.dots} pointerEvents="none">
        {dataStep.map(({ id }, index) => (
          <Indicator key={id} index={index} contentOffsetX={contentOffsetX} />
        ))}
      </View>
      <KivButton type={buttonType} style={styles.button} onPress={handlers.ON_SKIP}>
        {t(buttonText)}
      </KivButton>
    </View>
  );
});
