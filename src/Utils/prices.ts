import { MAXIMUM_FILTER_CURRENCY } from '@/Config/filters';
import { t } from '@/Locales';
import {
  findExchangeRate,
  getCurrencyCodeSetting,
  getCurrencySymbol,
  getCurrencySymbolById,
  getMeasurementSymbol,
} from './currencies';
import { isNilOrEmpty } from './isNilOrEmpty';
import { formatByPattern, type NumberPattern } from './numbers';
import { joinRange } from './textFormat';

type Amount = number | string | null;

/** "$5", "5đ" */
export const getSimplePrice = (amount: string, symbol: string) =>
  symbol === '$' ? symbol + amount : amount + symbol;

export const getCurrencyFormatString = (symbol: string): NumberPattern =>
  symbol === '$' ? '0,0[.][00]' : '0,0';

const toNumber = (amount?: Amount) => (isNilOrEmpty(amount) ? undefined : Number(amount));

/** The label of a price or a range of prices, in the user's currency when its exchange rate is known. */
export const getPriceText = ({
  minPrice,
  maxPrice,
  currencyId = 0,
  isFree,
  measurementId,
}: {
  minPrice?: Amount;
  maxPrice?: Amount;
  /** The currency in which the prices are stored. */
  currencyId?: number | string | null;
  isFree?: boolean | null;
  /** The unit that the price is for. */
  measurementId?: number | string | null;
}): string => {
  const lowest = toNumber(minPrice);
  const highest = toNumber(maxPrice);
  if (isFree || (lowest === 0 && highest === 0)) return t('common.free');
  if (lowest === undefined && highest === undefined) return t('common.not.know');

  const rate = findExchangeRate(currencyId ?? 0);
  const symbol = rate === undefined ? getCurrencySymbolById(currencyId ?? 0) : getCurrencySymbol();
  const write = (amount: number) =>
    getSimplePrice(formatByPattern(amount * (rate ?? 1), getCurrencyFormatString(symbol)), symbol);

  const amounts = [lowest, highest].filter((amount) => amount !== undefined);
  const price = joinRange([...new Set(amounts)].map(write));
  const unit = measurementId && getMeasurementSymbol(measurementId);
  return unit ? `${price} /\u00A0${unit}` : price;
};

const getDigits = (text: string) => text.replace(/\D/g, '');
const group = (digits: string) => formatByPattern(Number(digits), '0,0');

/**
 * What a price input shows while the user types: groups of digits, and cents where the currency has them. Some
 * keyboards have a comma in place of the point; the groups' own never stand at the end.
 */
export const formatCurrencyInput = ({
  value,
  currencyId,
}: {
  value: string;
  currencyId: number | string;
}) => {
  if (getCurrencySymbolById(currencyId) !== '$') return group(getDigits(value));
  const [whole, ...cents] = value.replace(/,$/, '.').split('.');
  const amount = group(getDigits(whole));
  return cents.length > 0 ? `${amount}.${getDigits(cents.join('')).slice(0, 2)}` : amount;
};

/** What stays in a price input when another currency is chosen: where that one has no cents, they go. */
export const keepPriceIn = (currencyId: number | string, price: string) =>
  getCurrencySymbolById(currencyId) === '$' ? price : price.split('.')[0]!;

/** The number in a price input; nothing when it is empty. */
export const readCurrencyInput = (text?: string | null) =>
  text ? Number(text.replaceAll(',', '')) || 0 : undefined;

/** Whether a filter of places is set to anything but its defaults. */
export const checkIsFiltering = (filter: { point: number; fromPrice: number; toPrice: number }) => {
  const ceilings: Record<string, number> = MAXIMUM_FILTER_CURRENCY;
  return filter.point > 0 || filter.fromPrice > 0 || filter.toPrice < ceilings[getCurrencyCodeSetting()];
};
