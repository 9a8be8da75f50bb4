import { textStyle } from '@/Components/KivText';
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, TEXT_TYPE } from '@/Themes';

export const useStyles = getStylesHook({
  /** Also the look of the dots at the end of a folded text. */
  text: { ...textStyle[TEXT_TYPE.BODY_1], color: Colors.mineShaft },
  mention: textStyle[TEXT_TYPE.TITLE_1],
  seeMore: { fontSize: 16, fontFamily: FONT_TEXT.SEMI_BOLD_ITALIC, color: Colors.azureRadiance },
  seeMoreButton: { alignSelf: 'flex-start' },
});
