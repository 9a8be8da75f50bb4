import { Colors, KivStyleSheet } from '@/Themes';

export const styles = KivStyleSheet.create({
  loading: { position: 'relative', paddingVertical: 20, backgroundColor: Colors.transparent },
  /** What lies over the first rows must stay in sight. */
  head: { zIndex: 1 },
  start: { height: 0 },
  /** Over the first rows, which stay where they are. */
  renewing: {
    top: 12,
    bottom: 'auto',
    left: 'auto',
    right: 'auto',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  failure: { rowGap: 12, padding: 24 },
  failurePicture: { width: 90, height: (90 * 507) / 301 },
  end: { padding: 20, textAlign: 'center' },
});
