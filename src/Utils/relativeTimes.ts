import { t } from '@/Locales';
import { isInThisWeek, isToday, isYesterday } from './dayChecks';
import { dayjs, readDate, type DateInput } from './dayjs';
import { getUpCaseFirstChar, getUpCaseFirstCharOfEveryWord, isPlural } from './textFormat';

/** When a conversation last changed: the time, "Yesterday", the weekday or the date; empty when not known. */
export const formatConversationTimeList = (date: DateInput): string => {
  if (!date || !dayjs(date).isValid()) return '';
  if (isToday(date)) return dayjs(date).format(t('parlo.today.time.conversation'));
  if (isYesterday(date)) return t('common.yesterday');
  if (isInThisWeek(date)) return getUpCaseFirstCharOfEveryWord(dayjs(date).format('dddd'));
  return dayjs(date).format(t('format.date.long'));
};

const UNITS = [
  { seconds: 360 * 86400, name: 'common.year' },
  { seconds: 30 * 86400, name: 'common.month' },
  { seconds: 604800, name: 'common.week' },
  { seconds: 86400, name: 'common.day' },
  { seconds: 3600, name: 'common.hour' },
  { seconds: 60, name: 'common.minute' },
  { seconds: 1, name: 'common.second' },
] as const;

/** "5 minutes", without a word for "ago"; future dates read as a few seconds. */
export const getFromNowWithFormatLanguage = (date: DateInput, capitalise = true): string => {
  const read = readDate(date);
  if (!read.isValid()) return String(date ?? '');
  const elapsed = dayjs().diff(read, 'second', true);
  const unit = UNITS.find(({ seconds }) => elapsed >= seconds);
  const text = unit
    ? isPlural(Math.trunc(elapsed / unit.seconds), t(unit.name).toLowerCase())
    : t('common.a.few.seconds');
  return capitalise ? getUpCaseFirstChar(text) : text;
};
