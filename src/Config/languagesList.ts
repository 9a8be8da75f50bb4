/**
 * Codes of languages written from right to left: Hebrew and Arabic.
 */
export const LANGUAGES_WRITE_FROM_RIGHT = ['he', 'ar'];
