import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  container: { backgroundColor: Colors.white },
  title: { paddingHorizontal: 12, paddingVertical: 20 },
  counters: { flexDirection: 'row', height: 76, paddingHorizontal: 12, marginBottom: 12 },
  counter: { flex: 1, alignItems: 'center', rowGap: 6 },
  pin: { width: 44, height: 44, resizeMode: 'contain' },
  loading: { position: 'relative', flex: 1, backgroundColor: Colors.transparent },
  map: {
    _height: (Metrics.screenWidth * 9) / 16,
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: Colors.placeholder,
    dark: { backgroundColor: Colors.black2 },
  },
  picture: { position: 'absolute', top: 0, left: 0, _width: '100%', _height: '100%' },
  empty: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 12,
    padding: 12,
    _backgroundColor: Colors.black06,
  },
  emptyText: { textAlign: 'center', _color: Colors.white },
  flag: { ...Styles.circle(44), ...Styles.contentCenter, _backgroundColor: Colors.azureRadiance },
});
