import { setLocale } from '@/Locales';
import { formatByPattern, formatNumberCurrency, getNumberOnly, getPriceShortCurrency } from './numbers';
import { checkIsFiltering, formatCurrencyInput, getPriceText, keepPriceIn } from './prices';
import { setStoreHandle } from './storeHandle';

const showPricesIn = (currencyCodeSetting: string, exchangeRateJson = {}) => {
  const generalInformation = {
    currencyCodeSetting,
    exchangeRateJson,
    currencyList: [
      { id: 1, code: 'VND', symbol: 'đ' },
      { id: 2, code: 'USD', symbol: '$' },
    ],
    measurementList: [{ id: 5, en: 'night', vi: 'đêm' }],
  };
  setStoreHandle({
    getState: () => ({ generalInformation, language: { language: 'en' } }),
    dispatch: jest.fn(),
  });
};

afterEach(() => setLocale('en'));

test.each([
  ['en', 1234567.5, '1,234,567.5'],
  ['vi', 1234567.5, '1.234.567,5'],
  ['vi', 1.5, '1,5'],
  ['en', 0.1 + 0.2, '0.3'],
  ['en', '1234567.50', '1,234,567.50'],
  ['vi', '1234567,50', '1.234.567,50'],
  ['vi', '1234567,00', '1.234.567'],
  ['vi', '1.234.567', '1.234.567'],
  ['en', '12 đ', '12'],
  ['en', '', '0'],
  ['en', null, '0'],
  ['en', Number.NaN, '0'],
] as const)('in %s %p is written %s', (language, value, text) => {
  setLocale(language);
  expect(formatNumberCurrency(value)).toBe(text);
});

test('a decimal mark stays while the user types the decimals', () => {
  setLocale('vi');
  expect(['12', '12,', '12,0', '1,2,3'].map((text) => formatNumberCurrency(text, false))).toEqual([
    '12',
    '12,',
    '12,0',
    '1',
  ]);
});

test.each([
  ['vi', '12,05', 12.05],
  ['vi', '1.234.567,5đ', 1234567.5],
  ['en', '1,234.5', 1234.5],
  ['vi', 12.5, 12.5],
  ['en', 'abc', 0],
  ['en', undefined, 0],
] as const)('in %s %p reads as %p', (language, text, value) => {
  setLocale(language);
  expect(getNumberOnly(text)).toBe(value);
});

test.each([
  [999, '999 reviews'],
  [1500, '1.5k'],
  [1999.9, '2.0k'],
  [2_000_000, '2m'],
  [2_500_000_000, '2b'],
  [null, '0'],
])('%p is shortened to %s', (count, text) => expect(getPriceShortCurrency(count, ' reviews')).toBe(text));

test.each([
  [1.005, '0,0[.][00]', '1.01'],
  [1234.5, '0,0[.][00]', '1,234.5'],
  [1234.5, '0,0', '1,235'],
  [999999.999, '0,0[.][00]', '1,000,000'],
] as const)('%p in the pattern %s is %s', (value, pattern, text) =>
  expect(formatByPattern(value, pattern)).toBe(text),
);

test.each([
  ['VND', { minPrice: 0, maxPrice: 0 }, 'Free'],
  ['VND', { minPrice: 5, isFree: true }, 'Free'],
  ['VND', { minPrice: null, maxPrice: '' }, 'N/A'],
  ['VND', { minPrice: 100000, maxPrice: '100000', currencyId: 1 }, '100,000đ'],
  ['VND', { maxPrice: 100000 }, '100,000đ'],
  ['VND', { minPrice: 0, maxPrice: 100000 }, '0đ -\u2060\u00A0100,000đ'],
  ['VND', { minPrice: 50, currencyId: 2, measurementId: 5 }, '1,250,000đ /\u00A0night'],
  ['VND', { minPrice: 50, measurementId: 6 }, '50đ'],
  ['USD', { minPrice: 100000, maxPrice: 200000, currencyId: 1 }, '$4 -\u2060\u00A0$8'],
])('a user of %s sees %j as %s', (currency, price, text) => {
  showPricesIn(currency, { USDVND: 25000, VNDUSD: 1 / 25000 });
  expect(getPriceText(price)).toBe(text);
});

test('without an exchange rate a price stays in its own currency', () => {
  showPricesIn('VND');
  expect(getPriceText({ minPrice: 50.5, currencyId: 2 })).toBe('$50.5');
});

test.each([
  [1, '1234567', '1,234,567'],
  [1, '12a,345', '12,345'],
  [1, '2.5', '25'],
  [1, '', '0'],
  [2, '2.', '2.'],
  [2, '2,', '2.'],
  [2, '2.0', '2.0'],
  [2, '1,2345.678', '12,345.67'],
  [2, '1.2.3', '1.23'],
])('in currency %p a typed %s becomes %s', (currencyId, value, text) => {
  showPricesIn('VND');
  expect(formatCurrencyInput({ value, currencyId })).toBe(text);
});

test.each([
  [1, '1,002.50', '1,002'],
  [2, '1,002.50', '1,002.50'],
  [1, '', ''],
])('with currency %p chosen, %p becomes %p', (currencyId, price, text) => {
  showPricesIn('VND');
  expect(keepPriceIn(currencyId, price)).toBe(text);
});

test('a filter counts as set when one of its bounds moved', () => {
  showPricesIn('USD');
  const untouched = { point: 0, fromPrice: 0, toPrice: 300 };
  expect(checkIsFiltering(untouched)).toBe(false);
  expect(checkIsFiltering({ ...untouched, toPrice: 299 })).toBe(true);
});
