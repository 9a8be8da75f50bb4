import { IS_ANDROID } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  container: {
    _height: Metrics.headerHeight,
    _paddingTop: Metrics.statusBarHeight,
    paddingHorizontal: 12,
    zIndex: 10,
    elevation: 2,
    shadowColor: Colors.transparent,
  },
  wrapper: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  wrapperCenter: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center' },
  titleButton: { flexDirection: 'row', alignItems: 'center', minHeight: 44, maxWidth: '100%' },
  titleIcon: { marginStart: 6 },
  title: {
    flexShrink: 1,
    lineHeight: 30,
    color: Colors.black,
  },
  leftIcon: { fontSize: 18, ...(IS_ANDROID && { marginTop: 2 }) },
  btnBack: { backgroundColor: Colors.white },
}));
