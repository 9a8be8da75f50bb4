import { ErrorCode } from '@/Config/errorCodes';
import { t } from '@/Locales';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { ProfileActions } from '@/State/Profile';
import { getMessageError, showErrorMessage } from '@/Utils/flashMessage';
import { readRecord } from '@/Utils/json';

import { useAppDispatch } from '../useAppStore';
import { useDataToRef } from '../useDataToRef';

/** `message` is an error code, or a record as JSON text that tells why the account is shut. */
type Failure = { message?: unknown } | null;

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

  return (failure?: Failure) => {
    if (!failure) return showErrorMessage({ message: t('errors.network.unavailable') });
    const code = failure.message;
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
    if (code !== ErrorCode.INVALID_NAME)
      showErrorMessage({ message: getMessageError(typeof code === 'string' ? code : '') });
  };
};
