import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook({
  box: {
    padding: 12,
    rowGap: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.concrete,
    dark: { borderColor: Colors.tundora },
  },
  fields: { rowGap: 12 },
  center: { textAlign: 'center' },
  row: { flexDirection: 'row', columnGap: 8 },
  price: { flex: 1, minWidth: 0 },
  priceText: { textAlign: 'right' },
  currency: { width: 110 },
  /** Six lines, beside the button in the corner. */
  content: { minHeight: 132, _maxHeight: Metrics.screenHeight / 3, paddingVertical: 12, paddingRight: 44 },
  addPicture: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { marginTop: 0 },
  buttons: { flexDirection: 'row', justifyContent: 'center', columnGap: 16 },
  button: { minWidth: 110, minHeight: 44 },
});
