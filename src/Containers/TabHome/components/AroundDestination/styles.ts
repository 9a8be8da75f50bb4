import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  row: { flexDirection: 'row' },
  map: {
    ...Styles.square(61),
    borderRadius: 12,
    marginRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.solitude,
  },
  texts: { flex: 1, justifyContent: 'space-evenly' },
  title: { lineHeight: Size.width26 },
  reason: { color: Colors.gray },
  description: { textAlign: 'justify', lineHeight: 16, marginVertical: 8 },
  places: { flexDirection: 'row', flexWrap: 'wrap' },
});
