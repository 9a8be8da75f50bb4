import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  list: { flex: 1 },
  card: { marginTop: 0, borderBottomWidth: 0.5, borderColor: Colors.silver },
  headEnd: { height: 8 },
  /** As high as the spinner that takes its place. */
  older: { height: 44, justifyContent: 'center', paddingHorizontal: 12 },
  spinner: { position: 'relative', height: 44, backgroundColor: Colors.transparent },
  empty: { paddingVertical: 24, textAlign: 'center', _color: Colors.gray },
  listEnd: { height: 16 },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', rowGap: 12, padding: 24 },
});
