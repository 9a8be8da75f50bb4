import type { LOCATION_TYPE } from '@/Config/places';
import type { ImageContent } from '@/Utils/images';

import type { PlaceIds } from '../Location/kinds';

/** The header of a day in the list of a plan's places; days count from 0. */
export type MilestoneRow = {
  isMilestone: true;
  listId: string;
  milestone: number;
  totalLocation?: number;
};

/** A place of a plan, or one that can be chosen for it. */
export type PlanLocationRow = PlaceIds & {
  isMilestone?: undefined;
  /** Of the place, or of the bookmark that it was chosen from: its kind's id field always holds the place's. */
  id: number;
  /** Given once, when the row is added to the plan. */
  listId?: string;
  locationType: LOCATION_TYPE;
  name?: string | null;
  totalReview?: number | null;
  averagePoint?: number | null;
  description?: string | null;
  minPrice?: number | null;
  maxPrice?: number | null;
  currencyId?: number | null;
  latitude?: number | null;
  longitude?: number | null;
  picture: ImageContent['url'];
  pictureBlur: ImageContent['url'];
  blocked?: boolean;
  isVisited?: boolean;
  isSaved?: boolean;
  indexAnimation: number;
  /** Its day. */
  milestone?: number;
  /** "HH:mm" */
  hour?: string;
  note?: string | null;
};

/** Each day's header, followed by its places. */
export type LocationAddedList = (MilestoneRow | PlanLocationRow)[];
