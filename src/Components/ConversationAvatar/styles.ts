import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  ring: { ...Styles.contentCenter, backgroundColor: Colors.azureRadiance02 },
  halves: { flexDirection: 'row', overflow: 'hidden', _backgroundColor: Colors.white },
  divider: { _width: Size.width1_25, height: '100%', _backgroundColor: Colors.white },
  group: {
    ...Styles.contentCenter,
    ...Object.fromEntries(
      Object.entries(Styles.circle(Size.width20)).map(([name, size]) => [`_${name}`, size]),
    ),
    position: 'absolute',
    zIndex: 2,
    _bottom: Size.width1,
    _right: -Size.width14,
    _marginHorizontal: Size.width8,
    opacity: 0.9,
    backgroundColor: Colors.white,
  },
  count: {
    position: 'absolute',
    zIndex: 3,
    _backgroundColor: Colors.black06,
    shadowColor: Colors.white,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.9,
    shadowRadius: 3.84,
    elevation: 5,
  },
  online: {
    position: 'absolute',
    zIndex: 3,
    width: 13,
    height: 13,
    borderRadius: 7,
    top: 5,
    right: -2,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.harlequin,
  },
});
