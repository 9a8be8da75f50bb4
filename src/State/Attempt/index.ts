import { endAttempts } from '@/Utils/retryOffers';
import { GlobalDispatch } from '@/Utils/storeHandle';

import { AttemptActions } from './slice';

export { AttemptReducer, AttemptSelectors } from './slice';

/** A form has taken it up or has been left: the offer to try it again goes, and the app looks anew for it. */
export const withdrawOffer = (subject: string) => {
  endAttempts(subject);
  GlobalDispatch(AttemptActions.look());
};
