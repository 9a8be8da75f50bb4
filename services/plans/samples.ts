/*
 * Writes the sample plans: shared trips spread over several writers, the main and partner
 * accounts' own trips, and one plan of the greatest length. Trips are short texts that `readVisit`
 * turns into visits, and `write` adds dates and defaults before `addPlan` stores them. Places must
 * be seeded first, since visits find theirs by name.
 */
import { PEOPLE } from '../accounts/samples.ts';
import { pick } from '../chance.ts';
import { DAY, firstMoment } from '../days.ts';
import { DONG } from '../general/money.ts';
import { PLACE_KINDS, placeByName, placeIds, type PlaceRow } from '../places/data.ts';
import { isAccepted } from '../places/visible.ts';
import { WRITERS } from '../users/samples.ts';
import type { World } from '../world.ts';
import { addPlan, type Visit } from './data.ts';
import { tripsAbroad } from './trips/abroad.ts';
import { homeTrips } from './trips/home.ts';
import { ownTrips, partnerTrips } from './trips/own.ts';
import type { SharedTrip, Trip } from './trips/trip.ts';

/** As many days, and places a day, as the app lets a plan have. */
const LONGEST = { days: 30, placesADay: 10 };

/** Those that posts tell of. */
export const TRIPS: SharedTrip[] = [...homeTrips, ...tripsAbroad];

const visitTo = (place: PlaceRow, day: number, beginTime?: string, note?: string): Visit => ({
  taskType: place.kind,
  taskDate: String(day),
  beginTime,
  note,
  ...placeIds(place),
});

/** "08:30 Chợ Hàn: Mua quà" on one of the days. */
function readVisit(world: World, visit: string, day: number) {
  // "18:00 Thipsamai: Đến trước giờ mở cửa" gives the time, the name and the note; without ": "
  // there is no note. A place's name can't hold a colon here, as the first one ends it.
  const [, beginTime, name = '', note] = /^(\d\d:\d\d) ([^:]+)(?:: (.+))?$/.exec(visit) ?? [];
  return visitTo(placeByName(world, name), day, beginTime, note);
}

type About = Omit<Trip, 'days'> & { userId: number; totalDay: number; age: number };

function write(world: World, { name, age, price, startsIn, ...about }: About, visits: Visit[]) {
  // Compared with undefined, so that a start in 0 days still gets dates.
  const dateOf = (day: number) => (startsIn === undefined ? undefined : firstMoment(world, startsIn + day));
  // `about` follows the access and status, so a trip that brings its own replaces these defaults.
  const row = {
    accessType: 'PUBLIC',
    status: 'COMPLETED',
    ...about,
    createdAt: new Date(world.start - age * DAY).toISOString(),
    planName: name,
    startDate: dateOf(0),
    endDate: dateOf(about.totalDay - 1),
    price,
    currencyId: DONG,
  } as const;
  addPlan(world, row, visits);
}

/** From the north of the country to its south, the day's places each beside the next. */
function writeLongest(world: World, userId: number) {
  const places = PLACE_KINDS.filter((kind) => kind !== 'SPA')
    .flatMap((kind) => world.places[kind].all())
    .filter((place) => isAccepted(place) && !place.blockedAt && place.location.countryCode === 'VN')
    .toSorted((one, other) => other.location.latitude! - one.location.latitude!);
  // These make 300 visits, within the thousand ids that `setVisits` keeps for each plan.
  const { days, placesADay } = LONGEST;
  // Spreads the first places of the days evenly over the list. With 68 places the step is (68 -
  // 10) / 29 = 2: day 0 takes places 0 to 9 and day 29 takes 58 to 67. A step below ten lets
  // neighbouring days share places.
  const step = (places.length - placesADay) / (days - 1);
  const visits = Array.from({ length: days }, (_, day) => {
    const first = Math.floor(day * step);
    // A day's visits begin an hour apart, from 07:30 to 16:30 for the tenth.
    return places
      .slice(first, first + placesADay)
      .map((place, index) => visitTo(place, day, `${String(7 + index).padStart(2, '0')}:30`));
  });
  const about = { name: 'Xuyên Việt ba mươi ngày', userId, totalDay: days, age: 21, startsIn: 100 };
  write(world, { ...about, price: 45_000_000 }, visits.flat());
}

export function seedPlans(world: World) {
  const writeAll = (trips: Trip[], about: (index: number) => Pick<About, 'userId' | 'age' | 'startsIn'>) =>
    trips.forEach(({ days, ...trip }, index) => {
      const visits = days.flatMap((ofDay, day) => ofDay.map((visit) => readVisit(world, visit, day)));
      // `trip` comes after `about(index)`, so what a trip says itself wins over the computed
      // values.
      write(world, { ...about(index), ...trip, totalDay: days.length }, visits);
    });

  // Every third trip has dates: trips 0, 3 and 6 start in 5, 8 and 11 days, and those between have
  // none.
  writeAll(TRIPS, (index) => ({
    userId: pick(WRITERS, index * 5),
    age: index + 1,
    startsIn: index % 3 ? undefined : index + 5,
  }));
  writeAll(ownTrips, (index) => ({ userId: PEOPLE.main, age: 1 + index * 4 }));
  writeAll(partnerTrips, (index) => ({ userId: PEOPLE.partner, age: 2 + index * 9 }));
  writeLongest(world, PEOPLE.main);
}
