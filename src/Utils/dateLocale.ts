import vietnamese from 'dayjs/locale/vi';
import updateLocale from 'dayjs/plugin/updateLocale';

import { LANGUAGE } from '@/Config/language';
import { configLocaleEN, configLocaleVN } from '@/Config/relativeTimes';

import { dayjs } from './dayjs';

dayjs.extend(updateLocale);
// Inside a date the month has no capital, as it has by itself.
const formats = { ...vietnamese.formats, LL: 'D [tháng] M [năm] YYYY' };
// By its name: the build drops an import from which nothing is taken.
dayjs.locale({ ...vietnamese, formats }, undefined, true);

/** Makes the date library speak the app's language, with the app's own wording of relative times. */
export const setDateLocale = (language: LANGUAGE) => {
  dayjs.updateLocale(language, language === LANGUAGE.VI ? configLocaleVN : configLocaleEN);
  dayjs.locale(language);
};
