import { textStyle } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, TEXT_TYPE } from '@/Themes';

import { LINE_HEIGHT_LONG_TEXT } from '../InputContent/metrics';

export const useStyles = getStylesHook(() => ({
  sheet: {
    flexShrink: 1,
    width: '100%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT, paddingTop: 16 },
  /** Ends with the sheet, where it has less room than it would take. */
  suggestions: { zIndex: 2, alignSelf: 'stretch', left: '3%', bottom: 4 },
  header: { paddingHorizontal: 16 },
  box: {
    marginTop: 12,
    paddingBottom: 54,
    borderBottomWidth: 1,
    borderColor: Colors.black01,
  },
  input: { minHeight: 60, maxHeight: 176, paddingHorizontal: 16 },
  text: { ...textStyle[TEXT_TYPE.BODY_1], lineHeight: LINE_HEIGHT_LONG_TEXT, textAlign: 'left' },
  share: { position: 'absolute', right: 15, bottom: 8, width: 100 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 52, paddingHorizontal: 16 },
}));
