import { FONT_TEXT } from '@/Config/fonts';
import { TEXT_TYPE } from '@/Themes';

type TextTypeStyle = {
  fontSize: number;
  fontFamily: FONT_TEXT;
  lineHeight?: number;
  textDecorationLine?: 'underline';
};

/** The look of each text type in lengths of the design. */
export const textStyle: Record<TEXT_TYPE, TextTypeStyle> = {
  [TEXT_TYPE.HEADING_1]: { fontSize: 32, fontFamily: FONT_TEXT.BOLD },
  [TEXT_TYPE.HEADING_2]: { fontSize: 24, fontFamily: FONT_TEXT.BOLD },
  [TEXT_TYPE.HEADING_3]: { fontSize: 20, fontFamily: FONT_TEXT.SEMI_BOLD },
  [TEXT_TYPE.HEADING_3_1]: { fontSize: 20, fontFamily: FONT_TEXT.BOLD },
  [TEXT_TYPE.HEADING_4]: { fontSize: 18, fontFamily: FONT_TEXT.BOLD, lineHeight: 22 },
  [TEXT_TYPE.BODY_1]: { fontSize: 16, fontFamily: FONT_TEXT.MEDIUM },
  [TEXT_TYPE.BODY_2]: { fontSize: 14, fontFamily: FONT_TEXT.MEDIUM },
  [TEXT_TYPE.TIPS_1]: { fontSize: 14, fontFamily: FONT_TEXT.REGULAR },
  [TEXT_TYPE.TIPS_2]: { fontSize: 12, fontFamily: FONT_TEXT.MEDIUM },
  [TEXT_TYPE.TIPS_3]: { fontSize: 11, fontFamily: FONT_TEXT.MEDIUM },
  [TEXT_TYPE.TIPS_4]: { fontSize: 12, fontFamily: FONT_TEXT.SEMI_BOLD },
  [TEXT_TYPE.BUTTON_1]: { fontSize: 16, fontFamily: FONT_TEXT.BOLD },
  [TEXT_TYPE.BUTTON_2]: { fontSize: 14, fontFamily: FONT_TEXT.SEMI_BOLD },
  [TEXT_TYPE.LINK_1]: { fontSize: 16, fontFamily: FONT_TEXT.REGULAR, textDecorationLine: 'underline' },
  [TEXT_TYPE.LINK_2]: { fontSize: 12, fontFamily: FONT_TEXT.LIGHT, textDecorationLine: 'underline' },
  [TEXT_TYPE.TITLE_1]: { fontSize: 16, fontFamily: FONT_TEXT.SEMI_BOLD },
  [TEXT_TYPE.TITLE_2]: { fontSize: 12, fontFamily: FONT_TEXT.BOLD },
  [TEXT_TYPE.TAG]: { fontSize: 14, fontFamily: FONT_TEXT.BOLD },
  [TEXT_TYPE.LABEL]: { fontSize: 14, fontFamily: FONT_TEXT.BOLD },
};
