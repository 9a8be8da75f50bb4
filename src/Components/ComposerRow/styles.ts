import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  container: { backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, paddingBottom: 16 },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatarRing: { ...Styles.circle(48), ...Styles.contentCenter, backgroundColor: Colors.azureRadiance02 },
  avatar: Styles.circle(44),
  box: {
    flex: 1,
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.placeholder,
    dark: { backgroundColor: Colors.transparent, borderWidth: 0.5, borderColor: Colors.gray },
  },
  planButton: { flex: 1, borderRadius: 12, paddingHorizontal: 12 },
  picture: { padding: 8 },
});
