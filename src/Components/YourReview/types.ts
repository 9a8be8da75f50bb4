import type { PlaceIds } from '@/State/Location';

/** One of the ids names what is reviewed. */
export type ReviewedIds = PlaceIds & {
  transportId?: number | null;
  storeId?: number | null;
  eventId?: number | null;
};

/** Give the block a `key` of its target: another one begins a new review. */
export type YourReviewProps = ReviewedIds & {
  /** Leaves out the heading and the writer. */
  hideHeader?: boolean;
  /** Called once the review has been posted, even if the user has gone elsewhere. */
  callbackSuccess?: () => void;
};
