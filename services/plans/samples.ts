import { pick } from '../chance.ts';
import { openAlbum } from '../media/album.ts';
import { placeByName, placeIds } from '../places/data.ts';
import { WRITERS } from '../users/samples.ts';
import type { World } from '../world.ts';
import type { PlanRow, TaskRow } from './data.ts';
import { tripsAbroad } from './trips/abroad.ts';
import { homeTrips } from './trips/home.ts';
import type { Trip } from './trips/trip.ts';

const DAY = 24 * 3600_000;
const DONG = 1;

export const TRIPS = [...homeTrips, ...tripsAbroad];

/** "08:30 Chợ Hàn: Mua quà" on one of the days. */
function readVisit(world: World, visit: string, day: number): Omit<TaskRow, 'id' | 'index'> {
  const [, beginTime, name = '', note] = /^(\d\d:\d\d) ([^:]+)(?:: (.+))?$/.exec(visit) ?? [];
  const place = placeByName(world, name);
  return { taskType: place.kind, taskDate: String(day), beginTime, note, ...placeIds(place) };
}

export function seedPlans(world: World) {
  const takePictures = openAlbum(world);
  let lastTask = 0;
  TRIPS.forEach(({ name, days, price, accessType = 'PUBLIC' }: Trip, index) => {
    const visits = days.flatMap((visitsOfDay, day) =>
      visitsOfDay.map((visit) => readVisit(world, visit, day)),
    );
    // Every third one has dates.
    const dateOf = (day: number) =>
      index % 3 ? undefined : new Date(world.start + (index + 5 + day) * DAY).toISOString();
    const plan: Omit<PlanRow, 'id'> = {
      userId: pick(WRITERS, index * 5),
      planName: name,
      accessType,
      status: 'COMPLETED',
      totalDay: days.length,
      startDate: dateOf(0),
      endDate: dateOf(days.length - 1),
      price,
      currencyId: price && DONG,
      mediaId: visits.length ? takePictures(index % 2 ? 'beach' : 'peak')[0] : undefined,
      tasks: visits.map((visit, position) => ({ ...visit, id: (lastTask += 1), index: position })),
    };
    world.plans.add(plan);
  });
}
