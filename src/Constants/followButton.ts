import { FOLLOW_STATUS } from '@/Config/follow';
import { BUTTON_TYPE } from './buttonType';

/** Looks of the follow button; the text has the colour that its type gives it in either scheme. */
export const FOLLOW_STATUS_MAP = {
  NONE: { label: 'profile.follow', type: BUTTON_TYPE.SOLID_SMALL },
  REQUESTED: { label: 'common.requested', type: BUTTON_TYPE.OUTLINE_SMALL },
  ACCEPTED: { label: 'common.following', type: BUTTON_TYPE.OUTLINE_SMALL },
} as const satisfies Record<FOLLOW_STATUS, object>;

/** The same in the follow lists of the profile's owner. */
export const FOLLOW_STATUS_MAP_IN_FOLLOWING_PROFILE = {
  NONE: { label: 'common.following', type: BUTTON_TYPE.OUTLINE_SMALL },
  REQUESTED: {
    label: 'profile.follow.cancel',
    type: BUTTON_TYPE.OUTLINE_SMALL,
  },
  ACCEPTED: { label: 'common.following', type: BUTTON_TYPE.OUTLINE_SMALL },
} as const satisfies Record<FOLLOW_STATUS, object>;
