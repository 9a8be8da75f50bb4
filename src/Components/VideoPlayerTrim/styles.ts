import { StyleSheet } from 'react-native';

import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size } from '@/Themes';

const fill = StyleSheet.absoluteFill as object;

export const useStyles = getStylesHook({
  box: { flex: 1, overflow: 'hidden', backgroundColor: Colors.gray },
  fill,
  volume: {
    position: 'absolute',
    bottom: 10,
    width: 24,
    height: 24,
    borderRadius: 15,
    borderWidth: 0.5,
    alignItems: 'center',
    justifyContent: 'center',
    _borderColor: Colors.white,
  },
  timeLeft: { position: 'absolute', bottom: 10, paddingStart: 9 },
  timeText: { fontSize: 13, fontFamily: FONT_TEXT.MEDIUM, _color: Colors.white },
});

/** From the right edge of the video to the start of its mute button. */
export const VOLUME_INSET = Size.width34;
