import updateLocale from 'dayjs/plugin/updateLocale';
import 'dayjs/locale/vi';

import { LANGUAGE } from '@/Config/language';
import { configLocaleEN, configLocaleVN } from '@/Config/relativeTimes';

import { dayjs } from './dayjs';

dayjs.extend(updateLocale);

/** Makes the date library speak the app's language, with the app's own wording of relative times. */
export const setDateLocale = (language: LANGUAGE) => {
  dayjs.updateLocale(language, language === LANGUAGE.VI ? configLocaleVN : configLocaleEN);
  dayjs.locale(language);
};
