/*
 * Builds form rules for birth years and dates, each with a default message key that the caller can
 * replace. Text is parsed in the format given by the caller, and the date rules share `ifGiven`,
 * so an empty field does not fail here.
 */
import { dayjs } from '../dayjs';
import { isNil } from '../isNilOrEmpty';
import { toText } from './formats';
import { makeRule, unlessEmpty, type MessageKey, type Rule } from './rule';

/**
 * Counts calendar years only, ignoring month and day; 5 and 99 still pass. In 2030 that allows
 * 1931 to 2025.
 */
const isOutsideAges = (year: number) => {
  const age = dayjs().year() - year;
  return age > 99 || age < 5;
};

/**
 * Comparing digits alone leaves the separators out of account.
 */
const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The date library moves the 31st of February into March: written out again, such a date differs. */
const isDate = (text: string, format: string) => {
  const date = dayjs(text, format);
  return text.length === format.length && date.isValid() && digitsOf(date.format(format)) === digitsOf(text);
};

/** Date rules leave empty and missing values to `required`. */
const ifGiven = (isBroken: (text: string) => boolean) =>
  unlessEmpty((value) => !isNil(value) && isBroken(toText(value)));

export const validBirthYear = (key?: MessageKey) =>
  makeRule((value) => !isNil(value) && isOutsideAges(Number(value)), key || 'common.invalid.date.of.birth');

export const formatDateValidate = (format: string, key?: MessageKey) =>
  makeRule(
    ifGiven((text) => !isDate(text, format)),
    key || 'errors.invalid.format',
  );

export const validDateOfBirth = (format: string, key?: MessageKey): Rule => {
  const age = makeRule(
    ifGiven((text) => isOutsideAges(dayjs(text, format).year())),
    key || 'common.invalid.date.of.birth',
  );
  // Needed beside the age rule: an unreadable date has the year NaN, which passes both age
  // comparisons.
  const date = formatDateValidate(format, 'common.invalid.date.of.birth');
  return (input) => age(input) || date(input);
};

type MinDate = { min: string; format: string; errorKey?: MessageKey };

/** The day of `min` itself passes. */
export const minDate = ({ min, format, errorKey }: MinDate) =>
  makeRule(
    ifGiven(
      (text) => text.length !== format.length || dayjs(text, format).isBefore(dayjs(min, format), 'day'),
    ),
    errorKey || 'errors.invalid.date',
  );
