import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

const button = { minWidth: 90, shadowOpacity: 0, elevation: 0 };

export const useStyles = getStylesHook({
  box: {
    _width: Metrics.screenWidth - Size.width70,
    alignItems: 'center',
    paddingVertical: 24,
    paddingHorizontal: 20,
    borderRadius: 15,
    backgroundColor: Colors.white4,
    dark: {
      _shadowColor: Colors.white,
      shadowOffset: { width: 0, height: 0 },
      shadowOpacity: 0.25,
      shadowRadius: 2.5,
      elevation: 2,
    },
  },
  title: { textAlign: 'center', lineHeight: 22 },
  description: { textAlign: 'center', lineHeight: 20, marginTop: 8 },
  picture: { width: 80, height: 80, marginVertical: 16 },
  buttons: { columnGap: 16 },
  cancel: { ...button, width: 90 },
  confirm: button,
});
