import { ErrorCode } from '@/Config/errorCodes';
import { t } from '@/Locales';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { showErrorMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import { readRefusal, type FailedReply } from '../refusals';

type Given = { email: string; language: string };
type Notices = {
  onPermanentLock: () => void;
  onBlocked: (blockInfo: { isBlocked: true; blockMessage: string; blockKey: string }) => void;
  onNoPassword: () => void;
};

const showText = (message: string) => showErrorMessage({ message });

/** Tells the user why they are not let in. */
export const showLoginFailure = (reply: FailedReply, given: Given, notices: Notices) => {
  const { code, detail } = readRefusal(reply);
  if (detail.isPermanentLock || detail.isPermanentDelete) return notices.onPermanentLock();
  if (detail.errorMessage === ErrorCode.ACCOUNT_HAS_BEEN_BLOCKED) {
    const { blockMessage = '', blockedKey = '' } = detail;
    return notices.onBlocked({ isBlocked: true, blockMessage, blockKey: blockedKey });
  }
  switch (code) {
    case ErrorCode.INVALID_EMAIL_OR_PASSWORD:
      return showText(t('errors.login.invalid.or.password'));
    case ErrorCode.UNVERIFICATION_EMAIL:
      showText(t('errors.login.un.verification.email'));
      navigate(ROUTE_NAME.VERIFY_CODE, { email: given.email });
      // Not waited for: the next screen can ask for another code.
      return void AuthServiceApi.sendVerifyCode(given);
    case ErrorCode.NO_PASSWORD_FOR_GOOGLE_ACCOUNT:
    case ErrorCode.NO_PASSWORD_FOR_APPLE_ACCOUNT:
      return notices.onNoPassword();
    default:
      tellFailure(reply);
  }
};
