import { LANGUAGE } from '@/Config/language';
import { getLocale } from '@/Locales';

const names = {
  [LANGUAGE.EN]: { back: 'Back', scrollToTop: 'Scroll to top' },
  [LANGUAGE.VI]: { back: 'Quay lại', scrollToTop: 'Lên đầu trang' },
};

/** What screen readers call a control that shows no text. */
export const getControlName = (control: keyof (typeof names)[LANGUAGE]) => names[getLocale()][control];
