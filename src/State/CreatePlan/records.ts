import type { LocationCard } from '../Location/cards';

/** The header of a day in the list of a plan's places; days count from 0. */
export type MilestoneRow = {
  isMilestone: true;
  listId: string;
  milestone: number;
  totalLocation: number;
};

/** A place that can be chosen for a plan, or one that was. */
export type PlanLocationRow = Omit<LocationCard, 'id' | 'indexAnimation'> & {
  isMilestone?: undefined;
  /** The place's, within its kind. */
  id: number;
  indexAnimation: number;
  /** Given once, when the row is added to the plan: it tells apart two rows of one place. */
  listId?: string;
  /** Its day. */
  milestone?: number;
  /** "HH:mm" */
  hour?: string;
  note?: string | null;
  /** Found, but no longer there. */
  isGone?: boolean;
};

/** Each day's header, followed by its places; empty while there are no places at all. */
export type LocationAddedList = (MilestoneRow | PlanLocationRow)[];
/** The places by day. */
export type LocationAddedJson = Record<number, PlanLocationRow[]>;
