import { useRef } from 'react';

/** A cell whose `current` is always the value of the latest render; handlers read through it. */
export const useDataToRef = <Value>(value: Value) => {
  const data = useRef(value);
  // oxlint-disable-next-line react/refs -- handlers must read the values of this very render
  data.current = value;
  return data;
};
