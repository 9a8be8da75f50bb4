import { ErrorCode } from '@/Config/errorCodes';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import type { Reply } from '@/Services/rest/client';
import { ProfileActions } from '@/State/Profile';
import { readRecord } from '@/Utils/json';
import { tellFailure } from '@/Utils/tellFailure';

import { useAppDispatch } from '../useAppStore';
import { useDataToRef } from '../useDataToRef';

/** Why an account is shut: stands as JSON text in the place of the error code. */
type Details = {
  isPermanentLock?: boolean;
  isPermanentDelete?: boolean;
  errorMessage?: string;
  blockMessage?: string;
  blockedKey?: string;
};

export type SocialOptions = {
  /** Tells that the account is locked or deleted for good. */
  onShowPermanentLockModal?: () => void;
};

/** Shows why a service did not let the account in; without a reason nobody has answered. */
export const useSocialFailure = ({ onShowPermanentLockModal }: SocialOptions) => {
  const data = useDataToRef({ onShowPermanentLockModal, dispatch: useAppDispatch() });

  return (reply?: Reply & { ok: false }) => {
    const code = reply?.data?.error?.message;
    const details = readRecord<Details>(code);
    if (details.isPermanentLock || details.isPermanentDelete)
      return data.current.onShowPermanentLockModal?.();
    if (details.errorMessage === ErrorCode.ACCOUNT_HAS_BEEN_BLOCKED) {
      const { blockMessage = '', blockedKey = '' } = details;
      data.current.dispatch(
        ProfileActions.setBlockInfo({ isBlocked: true, blockMessage, blockKey: blockedKey }),
      );
      return navigate(ROUTE_NAME.LOGIN);
    }
    if (code !== ErrorCode.INVALID_NAME) tellFailure(reply);
  };
};
