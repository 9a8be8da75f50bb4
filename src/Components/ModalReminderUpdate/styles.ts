import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook({
  box: {
    _width: Metrics.screenWidth - Size.width80,
    alignItems: 'center',
    padding: 20,
    borderRadius: 15,
    backgroundColor: Colors.white,
  },
  title: { textAlign: 'center' },
  content: { textAlign: 'center', lineHeight: 18, marginTop: 12 },
  picture: { width: 90, height: 90, marginVertical: 16 },
  button: { alignSelf: 'stretch' },
});
