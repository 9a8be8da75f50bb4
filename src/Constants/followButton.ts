import { FOLLOW_STATUS } from '@/Config/follow';
import { Colors } from '@/Themes/colors';
import { BUTTON_TYPE } from './buttonType';

/** Looks of the follow button. */
export const FOLLOW_STATUS_MAP = {
  NONE: { label: 'profile.follow', type: BUTTON_TYPE.SOLID_SMALL, textColor: Colors.white },
  REQUESTED: { label: 'common.requested', type: BUTTON_TYPE.OUTLINE_SMALL, textColor: Colors.azureRadiance },
  ACCEPTED: { label: 'common.following', type: BUTTON_TYPE.OUTLINE_SMALL, textColor: Colors.azureRadiance },
} satisfies Record<FOLLOW_STATUS, object>;

/** The same in the follow lists of the profile's owner. */
export const FOLLOW_STATUS_MAP_IN_FOLLOWING_PROFILE = {
  NONE: { label: 'common.following', type: BUTTON_TYPE.OUTLINE_SMALL, textColor: Colors.azureRadiance },
  REQUESTED: {
    label: 'profile.follow.cancel',
    type: BUTTON_TYPE.OUTLINE_SMALL,
    textColor: Colors.azureRadiance,
  },
  ACCEPTED: { label: 'common.following', type: BUTTON_TYPE.OUTLINE_SMALL, textColor: Colors.azureRadiance },
} satisfies Record<FOLLOW_STATUS, object>;
