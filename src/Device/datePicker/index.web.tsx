import { useState } from 'react';

import { FONT_TEXT } from '@/Config/fonts';

import { fromText, toText } from './dateText';
import type { DatePickerFacts, DatePickerProps } from './types';

export const datePicker: DatePickerFacts = { hasOwnDialog: false };

export function DatePicker({ mode, label, value, minimumDate, maximumDate, onChange }: DatePickerProps) {
  // Half a date must stay in the field while it is typed.
  const [text, setText] = useState(() => toText(value, mode));
  const choose = (typed: string) => {
    setText(typed);
    const date = fromText(typed, mode, value);
    if (!date || (minimumDate && date < minimumDate) || (maximumDate && date > maximumDate)) return;
    onChange(date);
  };
  return (
    <input
      data-testid="date-picker"
      type={mode}
      aria-label={label}
      value={text}
      min={minimumDate && toText(minimumDate, mode)}
      max={maximumDate && toText(maximumDate, mode)}
      onChange={(event) => choose(event.target.value)}
      style={{ font: `20px ${FONT_TEXT.REGULAR}`, padding: 12, borderRadius: 8, colorScheme: 'light' }}
    />
  );
}
