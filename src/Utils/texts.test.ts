/*
 * Covers the text helpers: folding of Vietnamese letters, search, titles, plurals, blanks, numbers
 * and shortened names. The cases lean on values that are missing, empty or already in capitals,
 * since records often lack a text.
 */
import { setLocale } from '@/Locales';
import { getFullPhoneNumber } from './phoneNumbers';
import { ALPHABET_STRING, compareText, formatLiteral, getSearchArray } from './textFolding';
import {
  capitalizeWords,
  formatStringToNumber,
  getLongName,
  getPriceFromString,
  getUpCaseFirstCharOfEveryWord,
  isPlural,
  minimizeText,
  trimText,
} from './textFormat';
import { capitalizeFirstLetter } from './wording';

// The plural cases switch the language, which would otherwise carry over into the next test.
beforeEach(() => setLocale('en'));

test('Vietnamese names are found with and without their marks', () => {
  expect(formatLiteral('Thừa Thiên Huế, ĐÀ LẠT, Mỹ Sơn, Phú Quý')).toBe(
    'thua thien hue, da lat, my son, phu quy',
  );
  expect(compareText('da nang', 'TP Đà Nẵng')).toBe(true);
  expect(compareText('Đà Nẵng', 'tp da nang')).toBe(true);
  expect(compareText('da nang', 'Đà Lạt')).toBe(false);
  // Capitals with marks belong to the alphabet too; only the blanks split the names.
  expect('Nguyễn Ỷ Đỗ'.match(new RegExp(`[${ALPHABET_STRING}]+`, 'g'))).toEqual(['Nguyễn', 'Ỷ', 'Đỗ']);
});

// "ATM" keeps its capitals, an apostrophe starts no new word, and a bracket before a word is
// skipped.
test.each([
  ['gas station, ATM', 'Gas Station, ATM'],
  ['địa điểm ăn uống', 'Địa Điểm Ăn Uống'],
  ["don't miss (in Huế)", "Don't Miss (In Huế)"],
])('the title "%s" reads "%s"', (text, title) => expect(capitalizeWords(text)).toBe(title));

test('a search looks at one field and survives records without it', () => {
  const places = [{ name: ' Huế ' }, { name: null }, { name: 'Hội An' }];
  expect(getSearchArray(places, 'name', ' hue ')).toEqual([places[0]]);
  // An empty search keeps every record, even the one whose name is null.
  expect(getSearchArray(places, 'name')).toEqual(places);
  expect(getSearchArray(null, 'name', 'a')).toEqual([]);
});

// Zero takes the plural. Vietnamese adds no "s" and groups digits with a dot, but a plural that is
// passed in is used in either language.
test.each([
  ['en', 1, undefined, '1 Picture'],
  ['en', 0, undefined, '0 Pictures'],
  ['en', 1200, undefined, '1,200 Pictures'],
  ['vi', 1200, undefined, '1.200 Picture'],
  ['vi', 2, 'Photos', '2 Photos'],
] as const)('%s: %d %s', (language, count, pluralUnit, text) => {
  setLocale(language);
  expect(isPlural(count, 'Picture', pluralUnit)).toBe(text);
});

test('blanks are tidied, but the last one stays while the user types', () => {
  // Only runs of two or more blanks are replaced, so the single line break survives.
  expect(trimText({ text: '  two   words\nmore ', isTyping: true })).toBe('two words\nmore ');
  expect(trimText({ text: '  two   words ' })).toBe('two words');
});

// Both marks vanish from "1.234,5", leaving 12345. An empty text is 0, while undefined is read as
// the word "undefined" and gives NaN, which `toBe` accepts as equal to NaN.
test.each([
  [formatStringToNumber, '1.234,5', 12345],
  [formatStringToNumber, '', 0],
  [formatStringToNumber, undefined, Number.NaN],
  [getPriceFromString, '1,234.5', 1234.5],
  [getPriceFromString, '12 dong', 12],
  [getPriceFromString, 'free', Number.NaN],
])('%p reads %s as %d', (read, text, value) => {
  expect(read(text)).toBe(value);
});

test('texts that a record lacks are empty', () => {
  const texts = [capitalizeFirstLetter(null), minimizeText(null), getLongName({ text: null })];
  // The country prefix remains even without a number.
  expect([...texts, getFullPhoneNumber(null, null)]).toEqual(['', '', '', '+84']);
});

test('long names and weekdays', () => {
  // This name has 30 characters, above the limit of 25, so only its last word is left.
  expect(getLongName({ text: 'Nguyễn Thị Hồng Ánh Phương Mai' })).toBe('Mai');
  expect(getLongName({ text: 'Nguyễn Mai' })).toBe('Nguyễn Mai');
  expect(getUpCaseFirstCharOfEveryWord('chủ nhật, MONDAY')).toBe('Chủ Nhật, Monday');
});
