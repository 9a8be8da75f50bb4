/*
 * Stacks the layers of one video: poster, native view, waiting sign, play mark or controls, and
 * the action bar on top. The hook owns the player and receives the reference; this component only
 * turns its state into layers and hands its handlers to the controls and the bar. Showing the bar
 * depends on playing being allowed, not on the play button.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { FadeIn } from 'react-native-reanimated';

import { ActionBarVideo } from '@/Components/ActionBarVideo';
import { KivImage } from '@/Components/KivImage';
import { Loading } from '@/Components/Loading';
import { PlayMark } from '@/Components/Media/PlayMark';
import { VideoView } from '@/Device/video';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors } from '@/Themes';

import { Controls } from './Controls';
import { useStyles } from './styles';
import type { BoundVideoPlayerProps, VideoPlayerHandle } from './types';
import { useVideoPlayerPreloadLogic } from './useVideoPlayerPreloadLogic';

/** Milliseconds before a sign of waiting is shown: on a good line the video starts sooner, and it would only flash. */
const WAITING_DELAY = 400;

type Props = BoundVideoPlayerProps & { ref?: Ref<VideoPlayerHandle> };

/**
 * The parent uses the address as the key, so another address mounts a new instance and the hook
 * does not have to carry a player over from one video to the next.
 */
export const VideoPlayerPreload = withMemo((props: Props) => {
  // These defaults serve the drawing alone: the hook gets the props as they came, so it has to
  // treat a missing value by itself.
  const { poster, posterBlur, showButtonPlay = true, showProgress = true, disablePlay = false } = props;
  const { styles } = useStyles();
  const logic = useVideoPlayerPreloadLogic(props, props.ref);
  const { state, handlers, layout } = logic;

  // Later children lie above earlier ones. The poster stays mounted beneath the native view, so it
  // is there before a player exists and again after one is freed. The box and the picture layers
  // take no touches themselves, which leaves them to the controls and the bar.
  return (
    <View pointerEvents="box-none" style={[styles.box, props.style]} onLayout={handlers.ON_LAYOUT_VIDEO}>
      <View pointerEvents="none" style={styles.fill}>
        <KivImage source={poster ?? posterBlur} pictureBlur={posterBlur ?? poster} style={styles.poster} />
        {state.player && <VideoView player={state.player} style={styles.fill} />}
      </View>
      {/* Apart from the controls: a video that starts by itself has them hidden. */}
      {state.shouldPlay && state.isBuffering && (
        <View pointerEvents="none" style={styles.fill}>
          <Loading
            isLoading
            color={Colors.white}
            entering={FadeIn.delay(WAITING_DELAY)}
            style={styles.waiting}
          />
        </View>
      )}
      {!showButtonPlay && !state.shouldPlay && <PlayMark />}
      {showButtonPlay && (
        <Controls
          logic={logic}
          showProgress={showProgress}
          styleBtnPlay={props.styleBtnPlay}
          disablePlay={disablePlay}
        />
      )}
      {!disablePlay && (
        <ActionBarVideo
          toggleMuteVideo={handlers.ON_MUTED}
          isMuted={logic.isMute}
          isShowAction={showProgress}
          duration={state.duration}
          currentSecond={state.currentSecond}
          width={layout.width}
          onSeekFinish={handlers.ON_SEEK_FINISH}
          onTapAction={handlers.ON_TAP_ACTION}
          actionOpacity={logic.actionOpacity}
          alwaysShowIconVolume={props.alwaysShowIconVolume}
          isTouchable={logic.areControlsShown}
          containerStyle={{ bottom: layout.bottom }}
        />
      )}
    </View>
  );
});
