/*
 * Styles the text dialog as the shared dialog box with a centred title and a rounded field. The
 * height and padding of the input come after the shared text style and therefore win over it.
 */
import { textStyle } from '@/Components/KivText';
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, TEXT_TYPE } from '@/Themes';

export const useStyles = getStylesHook({
  panel: dialogBox,
  title: { textAlign: 'center' },
  field: { alignSelf: 'stretch', marginVertical: 15 },
  inputRow: {
    borderRadius: 20,
    borderColor: Colors.transparent,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
  input: { ...textStyle[TEXT_TYPE.BODY_2], height: 'auto', paddingVertical: 10 },
});
