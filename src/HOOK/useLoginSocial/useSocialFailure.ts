/*
 * Answers a refused log-in with the first reaction that fits: the callback for a permanent lock,
 * the stored block details followed by the log-in screen, or a message. The options are read from
 * the ref when the reply comes, not when the function is made.
 */
import { ErrorCode } from '@/Config/errorCodes';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { readRefusal, type FailedReply } from '@/Services/rest/refusals';
import { ProfileActions } from '@/State/Profile';
import { tellFailure } from '@/Utils/tellFailure';

import { useAppDispatch } from '../useAppStore';
import { useDataToRef } from '../useDataToRef';

export type SocialOptions = {
  /** Tells that the account is locked or deleted for good. */
  onShowPermanentLockModal?: () => void;
};

/** Shows why a service did not let the account in. */
export const useSocialFailure = ({ onShowPermanentLockModal }: SocialOptions) => {
  const data = useDataToRef({ onShowPermanentLockModal, dispatch: useAppDispatch() });

  return (reply: FailedReply) => {
    const { code, isShutForGood, blockInfo } = readRefusal(reply);
    if (isShutForGood) return data.current.onShowPermanentLockModal?.();
    if (blockInfo) {
      data.current.dispatch(ProfileActions.setBlockInfo(blockInfo));
      return navigate(ROUTE_NAME.LOGIN);
    }
    // `INVALID_NAME` is passed over in silence; the caller gets no sign of it from here.
    if (code !== ErrorCode.INVALID_NAME) tellFailure(reply);
  };
};
