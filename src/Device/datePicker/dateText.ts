type Mode = 'date' | 'time';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "2024-03-05" or "07:30" in the device's time zone, as date fields of browsers write them. */
export const toText = (date: Date, mode: Mode) =>
  mode === 'time'
    ? `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`
    : [String(date.getFullYear()).padStart(4, '0'), date.getMonth() + 1, date.getDate()]
        .map((part) => (typeof part === 'number' ? twoDigits(part) : part))
        .join('-');

/** `base` with the date or the time of the text; null while the text is not whole. */
export function fromText(text: string, mode: Mode, base: Date) {
  // Not `new Date(text)`: it reads a date as midnight in London, which is another day elsewhere.
  const parts = text.split(/[-:]/).map(Number);
  if (parts.length < 2 || parts.some(Number.isNaN)) return null;
  const date = new Date(base);
  if (mode === 'time') date.setHours(parts[0], parts[1], 0, 0);
  else date.setFullYear(parts[0], parts[1] - 1, parts[2]);
  return date;
}
