import { getLocale } from '@/Locales';
import { isNilOrEmpty } from './isNilOrEmpty';

const decimalMark = () => (getLocale() === 'vi' ? ',' : '.');

/**
 * Groups the digits in threes. English always has "," and "."; the marks given hold for Vietnamese, whose
 * texts are expected to carry the decimal mark already.
 */
export const formatNums = (value: number | string, thousandsMark = '.', decimal = ',', digit = '\\d') => {
  const [groupMark, pointMark] = getLocale() === 'vi' ? [thousandsMark, decimal] : [',', '.'];
  const text = typeof value === 'string' ? value : String(value).replace('.', pointMark);
  const [whole, ...fraction] = text.split(pointMark);
  const groupEnd = new RegExp(`(${digit})(?=(?:${digit}{3})+(?!${digit}))`, 'g');
  return [whole.replace(groupEnd, (last) => last + groupMark), ...fraction].join(pointMark);
};

/** Reads a text written with the marks of the current language; 0 when it holds no number. */
export const getNumberOnly = (text?: string | number | null): number => {
  if (typeof text === 'number') return text || 0;
  const [whole = '', fraction = ''] = String(text ?? '')
    .split(decimalMark())
    .map((piece) => piece.replace(/[^\d+-]/g, ''));
  return Number(`${whole}.${fraction}`) || 0;
};

/** A number in the way of the current language, with three decimals at most. */
const writeNumber = (value: number) => (Number.isFinite(value) ? formatNums(Number(value.toFixed(3))) : '0');

/**
 * Numbers are written in the way of the current language, texts are read by its marks first. For inputs:
 * `hideZeroDecimals` false keeps a decimal mark that was just typed.
 */
export const formatNumberCurrency = (value: unknown, hideZeroDecimals = true, strip = true): string => {
  if (typeof value === 'number') return writeNumber(value);
  if (typeof value !== 'string') return '0';
  const text = strip ? value.replace(/[^\d.,\s]/g, '') : value;
  if (isNilOrEmpty(text)) return '0';
  const mark = decimalMark();
  const [whole, decimals = '', ...more] = text.split(mark);
  const integer = writeNumber(getNumberOnly(whole));
  const dropsDecimals = hideZeroDecimals
    ? !Number(decimals.replace(/\D/g, ''))
    : !text.includes(mark) || more.length > 0;
  return dropsDecimals ? integer : integer + mark + decimals;
};

/** "0,0" for whole numbers, "0,0[.][00]" for at most two decimals. Same marks in both languages. */
export type NumberPattern = '0,0' | '0,0[.][00]';

export const formatByPattern = (value: number, pattern: NumberPattern) => {
  const unit = pattern === '0,0' ? 1 : 100;
  // Fifteen digits hide the errors of binary fractions, so that 1.005 is rounded up.
  const rounded = Math.round(Number((value * unit).toPrecision(15))) / unit;
  const [whole, fraction] = String(rounded || 0).split('.');
  const grouped = whole.replace(/\d(?=(?:\d{3})+$)/g, '$&,');
  return fraction ? `${grouped}.${fraction}` : grouped;
};

const writeShort = (value: number) => (Number.isInteger(value) ? String(value) : value.toFixed(1));

/** "1.5k", "2m", "2b". `suffix` follows only numbers below a thousand. */
export const getPriceShortCurrency = (value?: number | string | null, suffix = ''): string => {
  const count = Number(value);
  if (isNilOrEmpty(value) || Number.isNaN(count)) return '0';
  if (count >= 1e9) return `${formatNumberCurrency(Math.floor(count / 1e9))}b`;
  if (count >= 1e6) return `${writeShort(count / 1e6)}m`;
  if (count >= 1000) return `${writeShort(count / 1000)}k`;
  return `${Math.floor(count)}${suffix}`;
};
