import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  box: { paddingHorizontal: 12, rowGap: 12 },
  title: { textAlign: 'center' },
  guest: { alignItems: 'center', rowGap: 12 },
  badge: { ...Styles.circle(52), ...Styles.contentCenter, backgroundColor: Colors.concrete },
  badgePicture: { width: 30, height: 30 },
  writer: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  writerTexts: { flex: 1, minHeight: 36, justifyContent: 'space-between' },
  fields: { rowGap: 12 },
  rating: { _backgroundColor: Colors.transparent },
  text: {
    height: 'auto',
    minHeight: 120,
    _maxHeight: Metrics.screenHeight / 3,
    paddingTop: 12,
    // The button below the text keeps its place.
    paddingBottom: 44,
    textAlignVertical: 'top',
  },
  gallery: { position: 'absolute', right: 0, bottom: 0, ...Styles.square(44), ...Styles.contentCenter },
  medias: { marginTop: 0 },
  send: { width: 160, alignSelf: 'center' },
});
