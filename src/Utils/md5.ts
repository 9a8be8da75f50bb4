/**
 * Computes a digest with arithmetic on 32-bit words. `toWords` pads the text into blocks; each
 * block then goes through 64 steps in four rounds, which take their shift and constant from the
 * two tables, their function from `mix` and their word from `wordOfStep`. The outcome is added to
 * `state`, which carries over to the next block, so blocks must be taken in order.
 */
const SHIFTS = [
  [7, 12, 17, 22],
  [5, 9, 14, 20],
  [4, 11, 16, 23],
  [6, 10, 15, 21],
];
const SINES = Array.from({ length: 64 }, (_, step) => Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32));

/** The text with its end mark and its length in bits, in blocks of sixteen words. */
const toWords = (text: string) => {
  // The 8 bytes of the length and the end mark must fit too: 55 characters still take one block,
  // 56 take two.
  const words = new Uint32Array(((text.length + 8) >> 6) * 16 + 16);
  for (let place = 0; place <= text.length; place += 1) {
    const byte = place < text.length ? text.charCodeAt(place) : 0x80;
    words[place >> 2] |= byte << ((place % 4) * 8);
  }
  words[words.length - 2] = text.length * 8;
  return words;
};

const mix = (round: number, b: number, c: number, d: number) =>
  [(b & c) | (~b & d), (d & b) | (~d & c), b ^ c ^ d, c ^ (b | ~d)][round];

/**
 * Step 16, the first of round 1, reads word 81 % 16 = 1.
 */
const wordOfStep = (round: number, step: number) => [step, 5 * step + 1, 3 * step + 5, 7 * step][round] % 16;

/** The MD5 digest (RFC 1321) of an ASCII text, in hexadecimal digits. Not for anything secret. */
export const md5 = (text: string) => {
  const words = toWords(text);
  const state = new Uint32Array([0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476]);
  for (let block = 0; block < words.length; block += 16) {
    let [a, b, c, d] = state;
    for (let step = 0; step < 64; step += 1) {
      const round = step >> 4;
      const sum = (a + mix(round, b, c, d) + SINES[step] + words[block + wordOfStep(round, step)]) | 0;
      const shift = SHIFTS[round][step % 4];
      // Rotates to the left; `>>>` keeps the sign bit from being smeared over the upper bits.
      [a, b, c, d] = [d, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0, b, c];
    }
    [a, b, c, d].forEach((value, place) => (state[place] += value));
  }
  const bytes = [...new Uint8Array(state.buffer)];
  return bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');
};
