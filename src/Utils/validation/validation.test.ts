/*
 * Runs rules through `validator`, as a form would, and checks which values pass and which give a
 * message. Each table row holds a name, a rule, values it must accept and values it must reject,
 * and one shared body feeds them to `check`. The last test covers what rows with a single rule
 * can't: the order of rules within a field and paths into nested values.
 */
import { setLocale, t, type TextKey } from '@/Locales';
import { dayjs } from '../dayjs';
import * as rules from './index';
import type { Rule } from './index';

const DAY = 'DD/MM/YYYY';
/**
 * A negative count gives a later day: `daysAgo(-1)` is tomorrow.
 */
const daysAgo = (days: number) => dayjs().subtract(days, 'day').format(DAY);
const yearsAgo = (years: number) => dayjs().subtract(years, 'year').format(DAY);
/**
 * Undefined means the value passed, since `validator` adds no entry for a field without a message.
 */
const check = (rule: Rule, value: unknown) => rules.validator({ field: [rule] })({ field: value }).field;

beforeAll(() => setLocale('en'));

/**
 * Both long addresses in the isEmail row fail only at their end, so a pattern with overlapping
 * repeats would backtrack there and stall the run.
 */
const long = 'a'.repeat(50000);
const atLeastToday = rules.minDate({ min: daysAgo(0), format: DAY });

// For lists the number rules count entries: `[0]` passes `minNumber(1)` because its length is 1.
// Undefined breaks the rules that exempt only the empty string, such as isPhoneNumber.
test.each<[string, Rule, unknown[], unknown[]]>([
  ['required', rules.required(), ['a', 0, [1]], ['', '  ', undefined, null, [], {}]],
  ['maxLength', rules.maxLength(2, 'errors.login.max.length'), ['', 'ab', undefined], ['abc']],
  ['minLength', rules.minLength(2, 'errors.login.min.length'), ['ab', undefined], ['', 'a']],
  ['hasMatch', rules.hasMatch('a1', 'common.data.invalid'), ['a1', ''], ['A1']],
  ['mustTrue', rules.mustTrue(), [true], [false, undefined, 0, '']],
  [
    'isEmail',
    rules.isEmail(),
    ['an.b_c-d@mail.example.vn', '"an b"@example.com', 'an@[10.0.0.1]'],
    [
      '',
      'an+tag@example.com',
      'an..b@example.com',
      '.an@example.com',
      'an@example',
      `${long}@`,
      `a@${long}.`,
    ],
  ],
  ['isPassword', rules.isPassword(), ['abcde1', '1 a***'], ['abcdef', '123456', 'abc1', '', undefined]],
  [
    'isPhoneNumber',
    rules.isPhoneNumber(),
    ['0912', '0912 ext', '+84 905 123 456', '(+84) 905 123 456', '(028) 3823 9999', ''],
    ['091', 'x 0912', undefined],
  ],
  [
    'isName',
    rules.isName(),
    ["Đặng Anh-Thư's 2", 'e\u0302\u0301', 'Jürgen Müller', '佐藤', '', undefined],
    ['123', 'An!', ' '],
  ],
  [
    'validAddress',
    rules.validAddress(),
    ['12/3 Lê Lợi, Q.1', 'Königstraße 3, A Coruña', 'Kōbe', 'ถนนข้าวสาร', ''],
    ['12/3, 4', 'Lê Lợi #3', undefined],
  ],
  ['isLink', rules.isLink(), ['https://example.com/a', ''], ['example', undefined]],
  ['letters', rules.onlyAlphabeticCharactersSpacesAndDash(), ['Hà Nội - Huế', ''], ['Q1', undefined]],
  ['letters, digits', rules.validateNumericAndCharacter(), ['Quận 1', ''], ['a-b', undefined]],
  ['minNumber', rules.minNumber(1), [1, '1,000', [0], undefined], [0, '', []]],
  ['maxNumber', rules.maxNumber(5), [4.5, '5', '', undefined], [6, '1,000', [1, 2, 3, 4, 5, 6]]],
  ['isNumber', rules.isNumber(), ['-1.5', '2,5', 7, ''], ['1.', '1a', undefined]],
  ['validBirthYear', rules.validBirthYear(), [dayjs().year() - 5, 'x', undefined], ['', '1850']],
  [
    'formatDateValidate',
    rules.formatDateValidate(DAY),
    ['29/02/2024', ''],
    ['31/02/2024', '1/2/2024', 'x', 'dd/mm/yyyy'],
  ],
  [
    'validDateOfBirth',
    rules.validDateOfBirth(DAY),
    [yearsAgo(20), ''],
    [yearsAgo(3), '31/02/2001', '1/2/2001'],
  ],
  ['minDate', atLeastToday, [daysAgo(0), daysAgo(-1), '', undefined], [daysAgo(1), '1/1/2100']],
])('%s', (_name, rule, good, bad) => {
  // The value is compared along with the result so that a failure shows which one caused it.
  for (const value of good) expect([value, check(rule, value)]).toEqual([value, undefined]);
  for (const value of bad) expect([value, check(rule, value)]).toEqual([value, expect.any(String)]);
});

test('the first broken rule of each field gives the message, also deep in the values', () => {
  const validate = rules.validator({
    email: [rules.required('errors.login.require'), rules.isEmail()],
    'places[1].name': [rules.required()],
    'places[0].name': [rules.required()],
    rating: [rules.minNumber(1)],
  });
  // Tests for undefined, not falsiness, because 0 is a real value here: `minNumber(1)` reports
  // `min - 1`.
  const text = (key: TextKey, num?: number) => t(key, num === undefined ? {} : { num });
  // The blank email breaks both its rules, and the message of `required` wins because it is listed
  // first.
  expect(validate({ email: ' ', places: [{ name: 'Huế' }, {}], rating: 0 })).toEqual({
    email: text('errors.login.require'),
    'places[1].name': text('common.required'),
    rating: text('errors.min.number', 0),
  });
});
