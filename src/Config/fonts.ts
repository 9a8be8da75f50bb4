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

/** Font families of numbers. There is no italic face: `ITALIC` is the bold one. */
export const FONT_NUMBER = {
  MEDIUM: 'Avenir-Medium',
  BOLD: 'Avenir-Bold',
  SEMI_BOLD: 'Avenir-SemiBold',
  ITALIC: 'Avenir-Bold',
  BOLD_ITALIC: 'AvenirBold-Italic',
  REGULAR: 'Avenir-Regular',
  MEDIUM_ITALIC: 'AvenirMedium-Italic',
} as const;
export type FONT_NUMBER = ValueOf<typeof FONT_NUMBER>;
