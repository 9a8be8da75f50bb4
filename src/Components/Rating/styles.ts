import { textStyle } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, TEXT_TYPE } from '@/Themes';

export const MARKER_SIZE = 33;

export const useStyles = getStylesHook({
  container: {
    alignItems: 'center',
    backgroundColor: Colors.solitude,
    // On the grey that belongs to it in the dark scheme nobody could read the name of a level.
    dark: { backgroundColor: Colors.black2 },
  },
  pictures: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  picture: { width: 55, height: 55 },
  name: { ...textStyle[TEXT_TYPE.HEADING_4], textAlign: 'center', marginBottom: 38, alignSelf: 'stretch' },
  slider: { height: 12, marginBottom: 32 },
  track: { position: 'absolute', width: '100%', height: '100%' },
  marker: {
    width: MARKER_SIZE,
    height: MARKER_SIZE,
    borderRadius: MARKER_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.white,
  },
  score: { position: 'absolute', top: -18, width: 60, textAlign: 'center' },
});
