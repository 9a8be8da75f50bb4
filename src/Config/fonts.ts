import type { ValueOf } from './valueOf';

/** Font families of texts. */
export const FONT_TEXT = {
  MEDIUM: 'Gilroy-Medium',
  BOLD: 'Gilroy-Bold',
  ITALIC: 'Gilroy-Italic',
  BOLD_ITALIC: 'GilroyBold-Italic',
  REGULAR: 'Gilroy-Regular',
  MEDIUM_ITALIC: 'GilroyMedium-Italic',
  LIGHT: 'Gilroy-Light',
  SEMI_BOLD: 'Gilroy-SemiBold',
  THIN: 'Gilroy-Thin',
  SEMI_BOLD_ITALIC: 'GilroySemiBold-Italic',
} as const;
export type FONT_TEXT = ValueOf<typeof FONT_TEXT>;
