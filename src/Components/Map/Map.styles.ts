import { getStylesHook } from '@/HOOK/getStylesHook';
import { Size, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  container: { flex: 1, overflow: 'hidden' },
  map: { flex: 1 },
  myLocation: { position: 'absolute', right: 12 },
  button: { ...Styles.square(44), paddingHorizontal: 0, paddingVertical: 0, borderWidth: 0 },
  icon: { _fontSize: Size.font26 },
  card: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
