import { calculatePrice, type StayBooking, type StayPricing } from './stayPrice';

// A Wednesday
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 3, 1, 19, 0) }));
afterEach(() => jest.useRealTimers());

const quote = (booking: Partial<StayBooking>, pricing: Partial<StayPricing> = {}) =>
  calculatePrice(
    { numAdult: 2, numChildren: 0, numInfant: 0, startDate: '2026-05-04', endDate: '2026-05-05', ...booking },
    {
      price: 100,
      priceWeekend: 150,
      specialDays: [],
      maxGuestIncludeChildAndInfant: true,
      numberOfStandardGuest: 2,
      feeCleaning: 0,
      feeIncreaseAdult: 30,
      feeIncreaseChild: 20,
      feeIncreaseInfant: 10,
      discountWeeklyRental: 0.1,
      discountMonthlyRental: 0.2,
      discountYearlyRental: 0.3,
      discountEarlyBooking: 0,
      discountEarlyBookingDay: 30,
      discountLastHourBooking: 0,
      discountLastHourBookingTime: '18:30',
      ...pricing,
    },
  );

test('Friday to Monday are three weekend nights, but a special day has its own price', () => {
  const weekend = { startDate: '2026-05-08', endDate: '2026-05-11' };
  expect(quote(weekend)).toMatchObject({ numOfNomalNight: 0, numOfWeekendNight: 3, totalPrice: 450 });
  const specialDays = [{ date: '2026-05-09', price: 500 }];
  expect(quote(weekend, { specialDays })).toMatchObject({ numOfWeekendNight: 2, totalPrice: 800 });
});

test.each([
  ['2026-05-10', 0],
  ['2026-05-11', 0.1],
  ['2026-06-03', 0.2],
  ['2027-05-04', 0.3],
  ['2026-04-20', 0],
])('a stay until %s has the long-term rate %p', (endDate, rate) =>
  expect(quote({ endDate }).discountLongTermRental).toBe(rate),
);

test.each([
  [true, { numAdult: 1, numChildren: 2, numInfant: 1 }, 30],
  [true, { numAdult: 3, numChildren: 1, numInfant: 1 }, 60],
  [true, { numAdult: 1, numChildren: 0, numInfant: 0 }, 0],
  [false, { numAdult: 2, numChildren: 3 }, 0],
  [false, { numAdult: 3, numChildren: 3 }, 30],
])('children count: %p, guests %j pay %p more a night', (maxGuestIncludeChildAndInfant, guests, fee) => {
  const twoNights = quote({ ...guests, endDate: '2026-05-06' }, { maxGuestIncludeChildAndInfant });
  expect(twoNights.totalFeeIncreaseGuest).toBe(2 * fee);
});

test('discounts add up and are taken off the nights alone, without errors of binary fractions', () => {
  const pricing = { discountEarlyBooking: 0.1, feeCleaning: 0.2, price: 0.7 };
  expect(quote({}, pricing)).toMatchObject({ totalDiscount: 0.07, totalPrice: 0.83 });
  const today = { startDate: new Date(2026, 3, 1, 20), endDate: new Date(2026, 3, 2, 20) };
  expect(quote(today, { discountLastHourBooking: 0.5, discountEarlyBooking: 0.1 }).totalPrice).toBe(50);
  const tooEarly = { discountLastHourBooking: 0.5, discountLastHourBookingTime: '19:00' };
  expect(quote(today, tooEarly).totalPrice).toBe(100);
});
