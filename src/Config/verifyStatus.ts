import type { ValueOf } from './valueOf';
import { lookup } from './lookup';

/** State of the review of a contributed place or item. */
export const LOCATION_VERIFY_STATUS = {
  REQUESTED: 'REQUESTED',
  ACCEPTED: 'ACCEPTED',
  REJECTED: 'REJECTED',
  EDIT_REQUESTED: 'EDIT_REQUESTED',
  EDIT_REJECTED: 'EDIT_REJECTED',
} as const;
export type LOCATION_VERIFY_STATUS = ValueOf<typeof LOCATION_VERIFY_STATUS>;

export const REASON_REJECT_LOCATION_JSON = lookup({
  DUPLICATE: 'reason.reject.location.duplicate',
  FAKE: 'reason.reject.location.fake',
  POLICY: 'reason.reject.location.policy',
});

export const REASON_REJECT_GOODS_JSON = lookup({
  DUPLICATE: 'reason.reject.item.price.duplicate',
  FAKE: 'reason.reject.item.price.fake',
  POLICY: 'reason.reject.item.price.policy',
});
