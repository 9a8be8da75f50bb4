import { textShade } from '@/Containers/Authentication/components';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  description: { ...textShade, marginTop: 8, marginBottom: 20 },
  // These stand on a picture that is the same in both schemes.
  accent: { _color: Colors.malibu },
  resend: { alignSelf: 'center', minHeight: 44, marginVertical: 8 },
});
