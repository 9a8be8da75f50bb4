import vietnamese from 'dayjs/locale/vi';
import updateLocale from 'dayjs/plugin/updateLocale';

import { LANGUAGE } from '@/Config/language';
import { configLocaleEN, configLocaleVN } from '@/Config/relativeTimes';

import { dayjs } from './dayjs';

dayjs.extend(updateLocale);
// By its name: the build drops an import from which nothing is taken.
dayjs.locale(vietnamese, undefined, true);

/** Makes the date library speak the app's language, with the app's own wording of relative times. */
export const setDateLocale = (language: LANGUAGE) => {
  dayjs.updateLocale(language, language === LANGUAGE.VI ? configLocaleVN : configLocaleEN);
  dayjs.locale(language);
};
