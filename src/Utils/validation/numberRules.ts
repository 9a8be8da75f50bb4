import { isNil } from '../isNilOrEmpty';
import { formatStringToNumber } from '../textFormat';
import { toText } from './formats';
import { makeRule, unlessEmpty, type MessageKey } from './rule';

/** How many entries a list has, or the typed number; nothing for a missing value. */
const measure = (value: unknown): number | undefined => {
  if (isNil(value)) return undefined;
  if (typeof value === 'number') return value;
  return Array.isArray(value) ? value.length : formatStringToNumber(value);
};

export const minNumber = (min = 0, key?: MessageKey) =>
  makeRule((value) => (measure(value) ?? min) < min, key || 'errors.min.number', { num: min - 1 });

export const maxNumber = (max = 0, key?: MessageKey) =>
  makeRule((value) => (measure(value) ?? max) > max, key || 'errors.max.number', { num: max });

/** With an empty key the rule reports nothing. */
export const isNumber = (key: MessageKey = 'common.data.invalid') =>
  makeRule(
    unlessEmpty((value) => !/^[+-]?\d+(?:[.,]\d+)?$/.test(toText(value))),
    key,
  );
