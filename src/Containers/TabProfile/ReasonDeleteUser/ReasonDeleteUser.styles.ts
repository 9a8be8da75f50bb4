/*
 * Styles for the screen that asks for reasons and for the dialog that follows it. The card spreads
 * the common dialog box first and then sets its own row gap, which therefore wins over one from
 * the box. The text field may grow from 104 to a third of the screen height.
 */
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { rowGap: 8, paddingHorizontal: 12, _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width30 },
  reason: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  text: { minHeight: 104, _maxHeight: Metrics.screenHeight / 3, paddingVertical: 12 },
  delete: { alignSelf: 'center', _width: Metrics.screenWidth / 2, marginTop: 16 },
  card: { ...dialogBox, rowGap: 12 },
  picture: { width: 80, height: 80 },
  cardText: { textAlign: 'center' },
  password: { alignSelf: 'stretch' },
}));
