import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { VideoView } from '@/Device/video';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Metrics, Size } from '@/Themes';

import { useStyles, VOLUME_INSET } from './styles';
import type { BoundTrimProps } from './types';
import { usePoster } from './usePoster';
import { useVideoPlayerTrimLogic } from './useVideoPlayerTrimLogic';

export const VideoPlayerTrim = withMemo((props: BoundTrimProps) => {
  const { borderRadius = 0, resizeMode, styleBottomAction, boundSize } = props;
  const { styles } = useStyles();
  const { player, timeLeft, isMuted, toggleMuted } = useVideoPlayerTrimLogic(props);
  const picture = usePoster(props.uri, props.poster);
  const left = (boundSize?.width ?? Metrics.screenWidth) - VOLUME_INSET;

  return (
    <View style={[styles.box, { borderRadius }]}>
      <KivImage source={picture} style={styles.fill} />
      {player && <VideoView player={player} fit={resizeMode} style={styles.fill} />}
      <LinearGradient
        pointerEvents="none"
        colors={['transparent', 'rgba(0, 0, 0, 0.6)']}
        locations={[0.9, 1]}
        style={styles.fill}
      />
      <ButtonPreventDoubleClick
        activeOpacity={0.7}
        accessibilityLabel={t(isMuted ? 'control.unmute' : 'control.mute')}
        style={[styles.volume, { left }, styleBottomAction]}
        onPress={toggleMuted}
      >
        <KivIcon name={isMuted ? 'sound-mute' : 'sound'} size={Size.width12} color={Colors.white} />
      </ButtonPreventDoubleClick>
      <View pointerEvents="none" style={[styles.timeLeft, styleBottomAction]}>
        <KivText style={styles.timeText}>{timeLeft}</KivText>
      </View>
    </View>
  );
});
