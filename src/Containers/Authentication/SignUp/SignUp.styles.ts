import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  fields: { gap: 16, marginBottom: 24 },
  consent: { textAlign: 'center', marginTop: 16, marginBottom: 4 },
  // These stand on a picture that is the same in both schemes.
  accent: { _color: Colors.malibu },
});
