/*
 * The slider is as high as its thumb, and the input's left padding keeps the typed amount clear of
 * the symbol.
 */
import { THUMB_SIZE } from '@/Components/Slider/Thumb';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  slider: { height: THUMB_SIZE, marginTop: 8, marginBottom: 20 },
  amount: { flex: 1 },
  input: { paddingLeft: 32 },
  symbol: { position: 'absolute', left: 14, top: 0, bottom: 0, justifyContent: 'center' },
  bar: { width: 12, height: 1, marginHorizontal: 8, backgroundColor: Colors.gray },
});
