/** Both ends included. */
export const getRandomInt = (min: number, max: number) => {
  const lowest = Math.ceil(min);
  return lowest + Math.floor(Math.random() * (Math.floor(max) - lowest + 1));
};

export const getRandomEntryFromArray = <T>(list: readonly T[]): T => list[getRandomInt(0, list.length - 1)];

/** Up to nine digits and small letters. */
export const getRandomKey = () => Math.random().toString(36).slice(2, 11);
