/*
 * Lays one large button over the video and, inside it, a row with the play button between two step
 * buttons. It keeps no state: the player's hook supplies the playback state, the handlers and the
 * fading style, and each press goes back to that hook. What the row holds depends on whether the
 * video plays, waits for data or rests.
 */
import { TouchableOpacity } from 'react-native';
import Animated from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { t, type TextKey } from '@/Locales';
import { Colors, Size } from '@/Themes';

import { useStyles } from './styles';
import type { BoundVideoPlayerProps } from './types';
import type { useVideoPlayerPreloadLogic } from './useVideoPlayerPreloadLogic';

const TOUCH_MARGIN = { top: 20, bottom: 20, left: 20, right: 20 };

type Props = Pick<BoundVideoPlayerProps, 'showProgress' | 'styleBtnPlay' | 'disablePlay'> & {
  logic: ReturnType<typeof useVideoPlayerPreloadLogic>;
};

/** The tap surface over the video, with play and pause and the steps of ten seconds. */
export function Controls({ logic, showProgress = true, styleBtnPlay, disablePlay }: Props) {
  const { styles } = useStyles();
  const { state, handlers, areControlsShown, animatedStyleBtnPlay } = logic;
  const { shouldPlay, isBuffering } = state;
  // While the video waits for data the middle button is absent, as are the steps. A resting video
  // keeps its play button, even if it still buffers.
  const isWaiting = shouldPlay && isBuffering;
  const hasSteps = shouldPlay && !isBuffering && showProgress;

  // A plain touchable, unlike the play button, lets quick repeated presses through, so several
  // steps can be made in a row.
  const step = (name: TextKey, icon: string, onPress: () => void) => (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t(name)}
      hitSlop={TOUCH_MARGIN}
      onPress={onPress}
    >
      <KivIcon name={icon} size={Size.width24} color={Colors.white} />
    </TouchableOpacity>
  );

  // The overlay stays mounted when it has faded, so it must then let touches pass: otherwise a tap
  // on the bare video could hit a button that nobody sees. While it shows, only its buttons take
  // touches, and a tap between them still reaches the outer button.
  return (
    <ButtonPreventDoubleClick
      disabled={disablePlay}
      activeOpacity={1}
      hitSlop={TOUCH_MARGIN}
      // While the controls show, they are what screen readers reach.
      accessibilityRole={areControlsShown ? 'none' : 'button'}
      accessibilityLabel={t('control.show.controls')}
      style={[styles.fill, styleBtnPlay]}
      onPress={handlers.ON_TAP_VIDEO}
    >
      <Animated.View
        pointerEvents={areControlsShown && !disablePlay ? 'box-none' : 'none'}
        style={[styles.overlay, animatedStyleBtnPlay]}
      >
        {hasSteps && step('control.ten.seconds.back', 'previous-10', handlers.ON_BACK_TIME)}
        {!isWaiting && (
          <ButtonPreventDoubleClick
            disabled={disablePlay}
            accessibilityLabel={t(shouldPlay ? 'control.pause' : 'control.play')}
            style={[styles.mainButton, styles.playButton, !shouldPlay && styles.playGlyph]}
            onPress={handlers.ON_TOGGLE_PLAY}
          >
            <KivIcon name={shouldPlay ? 'md-pause' : 'md-play'} size={Size.width35} color={Colors.white} />
          </ButtonPreventDoubleClick>
        )}
        {hasSteps && step('control.ten.seconds.on', 'next-10', handlers.ON_NEXT_TIME)}
      </Animated.View>
    </ButtonPreventDoubleClick>
  );
}
