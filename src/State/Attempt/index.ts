import { endAttempts } from '@/Utils/retryOffers';
import { GlobalDispatch } from '@/Utils/storeHandle';

import { AttemptActions } from './slice';

export { AttemptActions, AttemptReducer, AttemptSelectors, type Attempt } from './slice';

/**
 * The user throws away what could not be sent: the offer to try it again goes, and if the service has it all the
 * same, it is deleted there. `subject` is the one that the request for it carried.
 */
export const giveUp = (subject: string) => {
  endAttempts(subject);
  GlobalDispatch(AttemptActions.giveUp(subject));
};
