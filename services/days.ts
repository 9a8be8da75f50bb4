import type { World } from './world.ts';

const HOUR = 3600_000;
export const DAY = 24 * HOUR;
const VIETNAM = 7 * HOUR;

const midnight = ({ start }: World, days: number) =>
  (Math.floor((start + VIETNAM) / DAY) + days) * DAY - VIETNAM;

/** A day so many days from today as a phone in Vietnam sends it: the moment in which it begins there. */
export const firstMoment = (world: World, days: number) => new Date(midnight(world, days)).toISOString();
export const lastMoment = (world: World, days: number) =>
  new Date(midnight(world, days + 1) - 1).toISOString();
