/** Numbers from 0 to 1 that look random; the same seed gives the same row of them. */
export function createChance(seed: number) {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return (state - 1) / 2147483646;
  };
}

/** The item at a number's place, counting round and round. */
export const pick = <Item>(list: readonly Item[], number: number): Item => list[number % list.length]!;
