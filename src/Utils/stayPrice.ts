/*
 * Prices a stay in three parts: the nights, the fees for guests beyond the standard number, and
 * the discounts taken off the nights. `calculatePrice` ties them together: it gets the fees and
 * the nights from the booking and its pricing, asks each discount function for its rate, and
 * merges it all into one breakdown. Nights and days all go through `countDays`, so its rounding
 * decides both prices and discounts. Nothing is stored between calls, but the early and the late
 * discount read the clock, so the same booking can cost something else later.
 */
import { isWeekend } from './dayChecks';
import { dayjs } from './dayjs';
import { add, multiply } from './decimals';

export type StayBooking = {
  numAdult: number;
  numChildren: number;
  numInfant: number;
  startDate: Date | string;
  endDate: Date | string;
};

export type SpecialDayPrice = { date: Date | string; price: number };

export type StayPricing = {
  /** The price of a normal night and of a weekend night. */
  price: number;
  priceWeekend: number;
  specialDays: SpecialDayPrice[];
  /** Whether children and infants count toward the standard number of guests. */
  maxGuestIncludeChildAndInfant: boolean;
  /** Guests included in the price of the night. */
  numberOfStandardGuest: number;
  /** Once for a booking. */
  feeCleaning: number;
  /** For each further guest and night. */
  feeIncreaseAdult: number;
  feeIncreaseChild: number;
  feeIncreaseInfant: number;
  /** Discounts are fractions of the price of all nights: 0.1 takes off a tenth. */
  discountWeeklyRental: number;
  discountMonthlyRental: number;
  discountYearlyRental: number;
  discountEarlyBooking: number;
  /** How many days ahead a booking counts as early. */
  discountEarlyBookingDay: number;
  discountLastHourBooking: number;
  /** Time of day after which a booking for today counts as late: "18:30". */
  discountLastHourBookingTime: string;
};

/**
 * The shortest stay, in days, that earns each long-term discount.
 */
export enum RentalPeriodDays {
  Weekly = 7,
  Monthly = 30,
  Yearly = 365,
}

/**
 * Whole days from the first date to the second, negative when the second is earlier. A day that is
 * not complete is dropped, so times of day matter: 14:00 to 12:00 on the next day gives 0.
 */
const countDays = (from: Date | string, to: Date | string) => dayjs(to).diff(from, 'day');

/**
 * The day of departure is not a night: 1 May to 4 May is 3 nights.
 */
const countNights = ({ startDate, endDate }: StayBooking) => Math.abs(countDays(startDate, endDate));

/**
 * Returns the extra adults, children and infants in that order. Where all count, adults fill the
 * standard places first, then children, then infants. With 2 places, 1 adult, 2 children and 1
 * infant, the result is [0, 1, 1].
 */
const countExtraGuests = (
  { numAdult, numChildren, numInfant }: StayBooking,
  { numberOfStandardGuest: standard, maxGuestIncludeChildAndInfant }: StayPricing,
) => {
  // Here children and infants neither take a place nor cost a fee.
  if (!maxGuestIncludeChildAndInfant) return [Math.max(numAdult - standard, 0), 0, 0];
  if (numAdult >= standard) return [numAdult - standard, numChildren, numInfant];
  if (numAdult + numChildren >= standard) return [0, numAdult + numChildren - standard, numInfant];
  // Only infants can be left over by now: 1 adult and 2 infants on 2 places give 1 extra infant.
  return [0, 0, Math.max(numAdult + numChildren + numInfant - standard, 0)];
};

export const feeBookingStay = (booking: StayBooking, pricing: StayPricing) => {
  const nights = countNights(booking);
  const [adults, children, infants] = countExtraGuests(booking, pricing);
  // 2 extra adults at 10 for 3 nights make 60.
  const totalFeeIncreaseAdult = multiply(adults, pricing.feeIncreaseAdult, nights);
  const totalFeeIncreaseChild = multiply(children, pricing.feeIncreaseChild, nights);
  const totalFeeIncreaseInfant = multiply(infants, pricing.feeIncreaseInfant, nights);
  return {
    feeCleaning: pricing.feeCleaning,
    totalFeeIncreaseGuest: add(totalFeeIncreaseAdult, totalFeeIncreaseChild, totalFeeIncreaseInfant),
    totalFeeIncreaseAdult,
    totalFeeIncreaseChild,
    totalFeeIncreaseInfant,
    numOfIncreaseAdult: adults,
    numOfIncreaseChild: children,
    numOfIncreaseInfant: infants,
  };
};

export type GuestFeeBreakdown = ReturnType<typeof feeBookingStay>;

/**
 * Puts each night into exactly one of three groups. A special day is looked for before the
 * weekend, so a special Saturday costs its own price and is not counted as a weekend night.
 */
export const priceBookingBaseOnNight = (booking: StayBooking, pricing: StayPricing) => {
  const numOfNight = countNights(booking);
  const priceSpecialDays: { date: string; price: number }[] = [];
  let numOfWeekendNight = 0;
  for (let night = 0; night < numOfNight; night += 1) {
    const date = dayjs(booking.startDate).add(night, 'day').toDate();
    // If two special days match the same night, the first in the list sets the price.
    const special = pricing.specialDays.find((day) => countDays(day.date, date) === 0);
    if (special) priceSpecialDays.push({ date: date.toISOString(), price: special.price });
    else if (isWeekend(date)) numOfWeekendNight += 1;
  }
  // What remains is normal: 5 nights with 2 at the weekend and 1 special leave 2.
  const numOfNomalNight = numOfNight - numOfWeekendNight - priceSpecialDays.length;
  return {
    numOfNight,
    numOfNomalNight,
    numOfWeekendNight,
    totalPriceOfNomalNight: multiply(numOfNomalNight, pricing.price),
    totalPriceOfWeekendNight: multiply(numOfWeekendNight, pricing.priceWeekend),
    totalPriceSpecialDay: add(...priceSpecialDays.map(({ price }) => price)),
    priceSpecialDays,
    price: pricing.price,
    priceWeekend: pricing.priceWeekend,
  };
};

export type NightPriceBreakdown = ReturnType<typeof priceBookingBaseOnNight>;

/**
 * Gives a rate, not an amount. The longest period is tested first, as a stay of 365 days also
 * passes the shorter limits: 30 days earn the monthly rate, 29 the weekly one, 6 nothing.
 */
export const calculateDiscountLongTermRental = (booking: StayBooking, pricing: StayPricing) => {
  const days = countDays(booking.startDate, booking.endDate);
  if (days >= RentalPeriodDays.Yearly) return pricing.discountYearlyRental;
  if (days >= RentalPeriodDays.Monthly) return pricing.discountMonthlyRental;
  return days >= RentalPeriodDays.Weekly ? pricing.discountWeeklyRental : 0;
};

/**
 * The lead is counted in whole days from this very moment; reaching the limit exactly is enough.
 */
export const calculateDiscountEarlyBooking = ({ startDate }: StayBooking, pricing: StayPricing) =>
  countDays(new Date(), startDate) >= pricing.discountEarlyBookingDay ? pricing.discountEarlyBooking : 0;

export const calculateDiscountLastHourBooking = ({ startDate }: StayBooking, pricing: StayPricing) => {
  const now = new Date();
  // Both times are compared as minutes since midnight: "18:30" becomes 1110, so 18:30 itself is
  // not yet late and 18:31 is.
  const [hours, minutes] = pricing.discountLastHourBookingTime.split(':').map(Number);
  const isLate = now.getHours() * 60 + now.getMinutes() > hours * 60 + minutes;
  return isLate && countDays(now, startDate) === 0 ? pricing.discountLastHourBooking : 0;
};

/** The whole price of a booking. The discounts add up and touch neither guest fees nor cleaning. */
export const calculatePrice = (booking: StayBooking, pricing: StayPricing) => {
  const fees = feeBookingStay(booking, pricing);
  const nights = priceBookingBaseOnNight(booking, pricing);
  const nightsTotal = add(
    nights.totalPriceOfNomalNight,
    nights.totalPriceOfWeekendNight,
    nights.totalPriceSpecialDay,
  );
  const discountLongTermRental = calculateDiscountLongTermRental(booking, pricing);
  const discountEarlyBooking = calculateDiscountEarlyBooking(booking, pricing);
  const discountLastHourBooking = calculateDiscountLastHourBooking(booking, pricing);
  // Each rate applies to the full price of the nights, not to what another discount has left: 0.1
  // and 0.05 of 1000 take off 100 + 50 = 150.
  const totalDiscount = add(
    ...[discountLongTermRental, discountEarlyBooking, discountLastHourBooking].map((rate) =>
      multiply(rate, nightsTotal),
    ),
  );
  return {
    ...fees,
    ...nights,
    totalPrice: add(nightsTotal, fees.totalFeeIncreaseGuest, fees.feeCleaning, -totalDiscount),
    totalDiscount,
    discountLongTermRental,
    discountEarlyBooking,
    discountLastHourBooking,
  };
};
export type StayPriceQuote = ReturnType<typeof calculatePrice>;
