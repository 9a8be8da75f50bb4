import { IS_ANDROID } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, HEADER_HEIGHT, Metrics } from '@/Themes';

export const useStyles = getStylesHook({
  container: {
    _height: HEADER_HEIGHT,
    _paddingTop: Metrics.statusBarHeight,
    paddingHorizontal: 12,
    zIndex: 10,
    elevation: 2,
    shadowColor: Colors.transparent,
  },
  wrapper: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  wrapperCenter: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, justifyContent: 'center' },
  titleButton: { maxWidth: '100%' },
  title: { lineHeight: 30, marginTop: 3, color: Colors.black, ...(IS_ANDROID && { marginBottom: 4 }) },
  leftIcon: { fontSize: 15, ...(IS_ANDROID && { marginTop: 2 }) },
  btnBack: { backgroundColor: Colors.white },
});
