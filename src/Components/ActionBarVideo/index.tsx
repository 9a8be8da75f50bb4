/*
 * Draws the bar on a video: the time played, a slider, the full time and a mute button. The
 * position comes from the player through `currentSecond`, but while the user drags, the state of
 * `useActionBarVideoLogic` takes its place. The slider works in percent, everything else in
 * milliseconds, and the hook converts back before it tells the parent. Fading belongs to the
 * parent, which passes the opacity and whether touches count.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Slider } from '@/Components/Slider';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { secondToTime } from '@/Utils/durations';

import { MARKER_DRAG_SIZE, SLIDER_LENGTH, useStyles } from './styles';
import { useActionBarVideoLogic } from './useActionBarVideoLogic';

type ActionBarVideoProps = {
  toggleMuteVideo: () => void;
  isMuted: boolean;
  /** Shows the times and the slider as soon as the video has begun. */
  isShowAction: boolean;
  /** In milliseconds, as all positions here. */
  duration: number;
  /**
   * Milliseconds too, despite the name. At 0 the times and the slider stay away even with
   * `isShowAction`.
   */
  currentSecond: number;
  /** Width of the video in points: in a narrow one the slider is shorter. */
  width: number;
  /**
   * Gets the chosen position in milliseconds, once, when the drag ends.
   */
  onSeekFinish: (position: number) => void;
  /**
   * Called on each move of the slider, so the parent hears that the controls are in use.
   */
  onTapAction: () => void;
  /**
   * Has no effect with `alwaysShowIconVolume`, which holds the bar at 1.
   */
  actionOpacity: SharedValue<number>;
  /** The bar stays when the other controls fade. */
  alwaysShowIconVolume?: boolean;
  /** Whether a bar that fades takes touches now. */
  isTouchable: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The two times and the mute button. */
const REST_WIDTH = Size.sizeWidth(150);

export const ActionBarVideo = withMemo((props: ActionBarVideoProps) => {
  const { duration, currentSecond, isMuted, alwaysShowIconVolume = false, actionOpacity } = props;
  const { styles } = useStyles();
  const { state, handlers } = useActionBarVideoLogic(props);
  const fade = useAnimatedStyle(() => ({ opacity: alwaysShowIconVolume ? 1 : actionOpacity.get() }));

  // During a drag the marker follows the finger; with `currentSecond` the playing video would pull
  // it back.
  const position = state.isSeek ? state.progress : currentSecond;
  // 15000 of 60000 gives 25. A duration of 0, before the video is known, gives 0 instead of a
  // division by zero, and a position past the end stays at 100.
  const percent = duration > 0 ? Math.min(100, (position / duration) * 100) : 0;
  // On a screen 400 wide the slider is at most 240. With 150 for `REST_WIDTH`, a video 300 wide
  // leaves it 150.
  const length = Math.min(SLIDER_LENGTH, props.width - REST_WIDTH);
  // Grows from 8 to 16 while it is dragged.
  const markerSize = state.isSeek ? MARKER_DRAG_SIZE * 2 : MARKER_DRAG_SIZE;

  // `secondToTime` is given seconds: 15000 becomes 15.
  const time = (milliseconds: number) => (
    <KivText type={TEXT_TYPE.TITLE_2} color={Colors.white} numberOfLines={1} style={styles.time}>
      {secondToTime(milliseconds / 1000)}
    </KivText>
  );

  return (
    <Animated.View
      pointerEvents={alwaysShowIconVolume || props.isTouchable ? 'box-none' : 'none'}
      style={[styles.bar, !props.isShowAction && styles.onlyVolume, props.containerStyle, fade]}
    >
      {props.isShowAction && currentSecond > 0 && (
        <>
          {time(position)}
          <Slider
            values={[percent]}
            step={0.01}
            length={length}
            markerSize={markerSize}
            renderMarker={() => (
              <View
                style={[
                  styles.marker,
                  { width: markerSize, height: markerSize, borderRadius: markerSize / 2 },
                ]}
              />
            )}
            accessibilityLabel={t('control.video.position')}
            onValuesChange={handlers.ON_VALUE_CHANGE}
            onValuesChangeFinish={handlers.ON_VALUE_CHANGE_FINISH}
          >
            <View style={styles.track}>
              <View style={[styles.played, { width: (percent / 100) * length }]} />
            </View>
          </Slider>
          {time(duration)}
        </>
      )}
      <ButtonPreventDoubleClick
        style={styles.volume}
        activeOpacity={0.7}
        accessibilityLabel={t(isMuted ? 'control.unmute' : 'control.mute')}
        onPress={props.toggleMuteVideo}
      >
        <KivIcon name={isMuted ? 'sound-mute' : 'sound'} size={Size.width16} color={Colors.white} />
      </ButtonPreventDoubleClick>
    </Animated.View>
  );
});
