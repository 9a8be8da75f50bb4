/* Exact decimal arithmetic on ordinary numbers: 0.1 + 0.2 is 0.3. */

type Decimal = { digits: bigint; places: number };

/**
 * Very small and large numbers print with an exponent: 1.5e-7 becomes digits 15 with 8 places.
 * Negative places, as in 1e21, are multiplied out, since a bigint power takes no negative
 * exponent. NaN and Infinity throw in `BigInt`.
 */
const read = (value: number): Decimal => {
  const [mantissa, exponent = '0'] = String(value).split('e');
  const [whole, fraction = ''] = mantissa.split('.');
  const places = fraction.length - Number(exponent);
  const digits = BigInt(whole + fraction);
  return places < 0 ? { digits: digits * 10n ** BigInt(-places), places: 0 } : { digits, places };
};

const write = ({ digits, places }: Decimal) => Number(`${digits}e-${places}`);

export const add = (...values: number[]) =>
  values.reduce((sum, value) => {
    const [a, b] = [read(sum), read(value)];
    const places = Math.max(a.places, b.places);
    // Brings both to the same number of places: 0.25 + 0.5 adds 25 and 50.
    const align = ({ digits, places: own }: Decimal) => digits * 10n ** BigInt(places - own);
    return write({ digits: align(a) + align(b), places });
  }, 0);

export const multiply = (...values: number[]) =>
  values.reduce((product, value) => {
    const [a, b] = [read(product), read(value)];
    return write({ digits: a.digits * b.digits, places: a.places + b.places });
  }, 1);
