import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: 15,
  paddingVertical: 12,
} as const;

export const useStyles = getStylesHook({
  container: { alignItems: 'flex-end' },
  popupContainer: {
    position: 'absolute',
    minWidth: 150,
    ...Styles.shadowWithColor(Colors.azureRadiance),
    borderRadius: 8,
  },
  optionImage: { width: 24.171875, height: 17, borderRadius: 2, marginRight: 10 },
  selectedContainer: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  selectedImage: { width: 22.75, height: 16, borderRadius: 2, marginLeft: 10 },
  viButton: { ...row, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  enButton: { ...row, borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  activeBtn: { backgroundColor: Colors.solitude },
  optionText: { fontFamily: FONT_TEXT.MEDIUM, fontSize: 14 },
  // It stands on a picture in both schemes.
  selectedText: { fontFamily: FONT_TEXT.MEDIUM, fontSize: 14, _color: Colors.white },
});
