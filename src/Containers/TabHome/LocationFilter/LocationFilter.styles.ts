import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, _backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingVertical: 30 },
  beside: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
  card: {
    _width: Metrics.screenWidth - Size.width30,
    paddingVertical: 20,
    paddingHorizontal: 18,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  title: { textAlign: 'center', marginBottom: 16 },
});
