import { textShade } from '@/Containers/Authentication/components';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  fields: { gap: 16 },
  forgot: { alignSelf: 'flex-end', marginBottom: 12 },
  forgotLink: { paddingVertical: 12 },
  // It stands on a picture that is the same in both schemes.
  link: { ...textShade, _color: Colors.malibu },
  signUp: { marginTop: 12 },
  // Wide enough for the longer language.
  question: { width: 80, height: 80, marginBottom: 20 },
});
