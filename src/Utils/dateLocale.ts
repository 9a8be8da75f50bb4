import vietnamese from 'dayjs/locale/vi';
import updateLocale from 'dayjs/plugin/updateLocale';

import { LANGUAGE } from '@/Config/language';
import { configLocaleEN, configLocaleVN } from '@/Config/relativeTimes';

import { dayjs } from './dayjs';

dayjs.extend(updateLocale);
// Inside a date the month is written small; only alone does it have a capital.
const formats = { ...vietnamese.formats, LL: 'D [tháng] M [năm] YYYY' };
// Registered by hand: the build drops an import of which nothing is used.
dayjs.locale({ ...vietnamese, formats }, undefined, true);

/** Makes the date library speak the app's language, with the app's own wording of relative times. */
export const setDateLocale = (language: LANGUAGE) => {
  dayjs.updateLocale(language, language === LANGUAGE.VI ? configLocaleVN : configLocaleEN);
  dayjs.locale(language);
};
