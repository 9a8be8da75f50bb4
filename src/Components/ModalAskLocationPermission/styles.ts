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
  picture: { width: 80, height: 80, marginVertical: 16 },
  button: { _width: Metrics.screenWidth - Size.width140 },
  quiet: { borderWidth: 0, marginTop: 4 },
});
