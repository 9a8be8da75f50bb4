/*
 * Lays out the post screen: the page and the frame around the list both take flex 1, so the list
 * gets the height that the header and the comment bar leave.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  list: { flex: 1 },
  card: {
    marginTop: 0,
    borderBottomWidth: 1,
    borderColor: Colors.concrete,
    dark: { _borderColor: Colors.tundora },
  },
  headEnd: { height: 8 },
  /** As high as the spinner that takes its place. */
  older: { height: 44, justifyContent: 'center', paddingHorizontal: 12 },
  spinner: { position: 'relative', height: 44, backgroundColor: Colors.transparent },
  empty: { paddingVertical: 24, textAlign: 'center', _color: Colors.gray },
  listEnd: { height: 16 },
});
