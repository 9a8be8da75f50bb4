import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  reply: { paddingLeft: 56 },
  /** In line with the texts of the replies. */
  more: { height: 44, justifyContent: 'center', paddingLeft: 87, paddingRight: 12 },
  moreText: { fontStyle: 'italic' },
  spinner: { position: 'relative', height: 44, backgroundColor: Colors.transparent },
});
