import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { KivImage } from '@/Components/KivImage';
import { ReText } from '@/Components/ReText';
import { Slider, type SliderRef } from '@/Components/Slider';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getLocale, t } from '@/Locales';
import { Colors, getTextColor, Images, Metrics, Size } from '@/Themes';
import { getIndexRate, getLevelScore, getTextRate } from '@/Utils/ratings';

import { LevelPicture } from './LevelPicture';
import { ScoreMarker } from './ScoreMarker';
import { MARKER_SIZE, useStyles } from './styles';

const PICTURES = [
  Images.pigRate1,
  Images.pigRate2,
  Images.pigRate3,
  Images.pigRate4,
  Images.pigRate5,
  Images.pigRate6,
];
const SCORES = [0, 30, 50, 100];
const SCORE_COLORS = [Colors.crimson, Colors.sunglow, Colors.azureRadiance, Colors.lima];
const BOUNCE = { height: -5, duration: 500 };

export type RatingRef = { reset: () => void };

type RatingProps = {
  ref?: Ref<RatingRef>;
  /** The score, from 0 to 100, as the only member. */
  values?: number[];
  onValuesChange?: (values: number[]) => void;
  onValuesChangeFinish?: (values: number[]) => void;
  hideIconList?: boolean;
  sliderLength?: number;
  containerStyle?: StyleProp<ViewStyle>;
  rateTextStyle?: StyleProp<TextStyle>;
  containerSliderStyle?: StyleProp<ViewStyle>;
};

/** The control with which a place is scored. */
export const Rating = withMemo((props: RatingProps) => {
  const { values, onValuesChange, hideIconList = false } = props;
  const { styles, isDarkMode } = useStyles();
  const slider = useRef<SliderRef>(null);
  const first = values?.[0] ?? 0;
  const translateY = useSharedValue(0);
  const currentSliderValue = useSharedValue(first);
  const indexRate = useSharedValue(getIndexRate(first));
  const levelName = useSharedValue(getTextRate(first));

  useEffect(() => {
    translateY.set(withRepeat(withTiming(BOUNCE.height, { duration: BOUNCE.duration }), -1, true));
  }, [translateY]);

  const show = (score: number) => {
    currentSliderValue.set(score);
    indexRate.set(getIndexRate(score));
    levelName.set(getTextRate(score));
  };
  const choose = (score: number) => {
    show(score);
    slider.current?.setValues([score]);
    onValuesChange?.([score]);
    props.onValuesChangeFinish?.([score]);
  };
  // The score of an earlier review may come late.
  useEffect(() => {
    show(first);
    // oxlint-disable-next-line react/exhaustive-deps -- moves of the slider show themselves
  }, [first]);
  const locale = getLocale();
  useEffect(
    () => levelName.set(getTextRate(currentSliderValue.get())),
    [locale, levelName, currentSliderValue],
  );
  useImperativeHandle(props.ref, () => ({
    reset: () => {
      show(0);
      translateY.set(0);
      slider.current?.setValues([0]);
    },
  }));
  const colors = SCORE_COLORS.map((color) => getTextColor(color, isDarkMode));
  const nameColor = useAnimatedStyle(() => ({
    color: interpolateColor(currentSliderValue.get(), SCORES, colors),
  }));

  return (
    <View style={[styles.container, props.containerStyle]}>
      {!hideIconList && (
        <View style={styles.pictures}>
          {PICTURES.map((source, level) => (
            <LevelPicture
              // oxlint-disable-next-line react/no-array-index-key -- each level has one place
              key={level}
              level={level}
              source={source}
              indexRate={indexRate}
              translateY={translateY}
              onPress={() => choose(getLevelScore(level))}
            />
          ))}
        </View>
      )}
      <ReText text={levelName} style={[styles.name, props.rateTextStyle, nameColor]} />
      <Slider
        ref={slider}
        values={[first]}
        length={props.sliderLength ?? Metrics.screenWidth - Size.width56}
        markerSize={Size.sizeWidth(MARKER_SIZE)}
        style={[styles.slider, props.containerSliderStyle]}
        accessibilityLabel={t('location.your.review')}
        onValuesChange={(moved) => {
          show(moved[0]);
          onValuesChange?.(moved);
        }}
        onValuesChangeFinish={props.onValuesChangeFinish}
        renderMarker={(score) => <ScoreMarker score={score} />}
      >
        <KivImage source={Images.slider} resizeMode="stretch" style={styles.track} />
      </Slider>
    </View>
  );
});
