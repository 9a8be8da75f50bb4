/*
 * Chooses between the normal and the holiday prices of a tour. A single holiday within its days
 * switches both the adult and the child price for the whole tour, not for that day alone. Prices
 * may arrive as text and leave as numbers.
 */
import { isInRange } from './dateRanges';
import type { DateInput } from './dayjs';

type Price = number | string;

type Tour = {
  startDay: DateInput;
  endDay: DateInput;
  metadata: {
    normalAdultPrice: Price;
    normalChildPrice: Price;
    holidayAdultPrice: Price;
    holidayChildPrice: Price;
    holidays?: readonly DateInput[] | null;
  };
};

/** One holiday between the first and the last day makes it a holiday tour. */
export const getPriceTour = ({ startDay, endDay, metadata }: Tour) => {
  // A missing or empty list holds no holiday, so the normal prices apply.
  const isHoliday = (metadata.holidays ?? []).some((holiday) =>
    isInRange({ dateToCheck: holiday, startOfRange: startDay, endOfRange: endDay }),
  );
  return isHoliday
    ? { adultPrice: Number(metadata.holidayAdultPrice), childPrice: Number(metadata.holidayChildPrice) }
    : { adultPrice: Number(metadata.normalAdultPrice), childPrice: Number(metadata.normalChildPrice) };
};
