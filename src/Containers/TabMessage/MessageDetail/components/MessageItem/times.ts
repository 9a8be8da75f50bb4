import { FORMAT_TIME } from '@/Config/dates';
import { t } from '@/Locales';
import { isInThisYear, isToday, isYesterday } from '@/Utils/dayChecks';
import { dayjs } from '@/Utils/dayjs';

const write = (date: string | undefined, today: string): string => {
  const time = dayjs(date ?? null);
  if (!time.isValid()) return '';
  if (isToday(date)) return `${today}${time.format(FORMAT_TIME)}`;
  if (isYesterday(date)) return `${t('common.yesterday')}, ${time.format(FORMAT_TIME)}`;
  return time.format(`${FORMAT_TIME}, D MMM${isInThisYear(date) ? '' : ' YYYY'}`);
};

/** When a message was sent; of today's the time alone. */
export const formatCreatedAt = (date?: string) => write(date, '');
/** The same under the first message of a day. */
export const formatGeneralDay = (date?: string) => write(date, `${t('common.today')}, `);
