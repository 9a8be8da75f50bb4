import { dayjs } from '@/Utils/dayjs';

const WITH_YEAR = 'D/M/YYYY';
const LEAP_YEAR = '2024';

/** The lines of "5/3/2024" or "5/3" in the app's language; nothing for a text that is no day. */
export const readStartDay = (startDay: string) => {
  const exact = dayjs(startDay, WITH_YEAR, true);
  // A day without a year may be the 29th of February.
  const day = exact.isValid() ? exact : dayjs(`${startDay}/${LEAP_YEAR}`, WITH_YEAR, true);
  if (!day.isValid()) return null;
  return {
    month: day.format('MMMM'),
    day: day.format('DD'),
    year: exact.isValid() ? day.format('YYYY') : undefined,
  };
};
