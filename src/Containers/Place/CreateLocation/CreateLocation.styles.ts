import { dialogBox } from '@/Components/modalKit/dialogBox';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  step: { rowGap: 8 },
  details: { rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  third: { flex: 1, minWidth: 0 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    alignSelf: 'flex-start',
    minHeight: 44,
  },
  line: { height: 1, backgroundColor: Colors.concrete, dark: { backgroundColor: Colors.tundora } },
  time: {
    ...Styles.contentCenter,
    flex: 1,
    height: 48,
    borderRadius: 12,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
  success: { ...dialogBox, rowGap: 12 },
  successPicture: { width: 80, height: 80 },
  successText: { textAlign: 'center' },
  successButton: { alignSelf: 'stretch' },
});
