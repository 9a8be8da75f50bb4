import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

const OPTION_BUTTON_WIDTH = Size.width30;

export const useStyles = getStylesHook({
  block: { flexDirection: 'row', flexWrap: 'wrap' },
  ownBlock: { justifyContent: 'flex-end' },
  options: {
    ...Styles.contentCenter,
    position: 'absolute',
    top: 0,
    bottom: 0,
    _width: OPTION_BUTTON_WIDTH,
  },
  optionsOfOwner: { _left: -OPTION_BUTTON_WIDTH },
  optionsOfOther: { _right: -OPTION_BUTTON_WIDTH },
  // Pictures and what lies over them look the same in both schemes.
  tile: { padding: 0.5, borderRadius: 8, backgroundColor: Colors.black005 },
  picture: { flex: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.silver },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  backdrop: { _backgroundColor: Colors.black04 },
  track: {
    position: 'absolute',
    left: 10,
    right: 10,
    bottom: 5,
    height: 5,
    borderRadius: 5,
    overflow: 'hidden',
    _backgroundColor: Colors.white,
  },
  progress: { height: '100%', borderRadius: 5, _backgroundColor: Colors.azureRadiance },
  quality: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderWidth: 0.5,
    borderRadius: 8,
    opacity: 0.8,
    _borderColor: Colors.black005,
    _backgroundColor: Colors.white,
  },
});
