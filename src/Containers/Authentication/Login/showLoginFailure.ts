/*
 * Turns a refused login into a notice, a message or another screen. `readRefusal` sorts the reply
 * first, and the first match wins: a permanent lock, then a block, then the error code. Codes
 * without a case of their own go to `tellFailure`.
 */
import { ErrorCode } from '@/Config/errorCodes';
import { t } from '@/Locales';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { readRefusal, type FailedReply } from '@/Services/rest/refusals';
import type { BlockInfo } from '@/State/Profile';
import { showErrorMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import { requestCode } from '../newSession';

type Given = { email: string; language: string };
type Notices = {
  onPermanentLock: () => void;
  onBlocked: (blockInfo: BlockInfo) => void;
  onNoPassword: () => void;
};

const showText = (message: string) => showErrorMessage({ message });

/** Tells the user why they are not let in. */
export const showLoginFailure = (reply: FailedReply, given: Given, notices: Notices) => {
  const { code, isShutForGood, blockInfo } = readRefusal(reply);
  if (isShutForGood) return notices.onPermanentLock();
  if (blockInfo) return notices.onBlocked(blockInfo);
  switch (code) {
    case ErrorCode.INVALID_EMAIL_OR_PASSWORD:
      return showText(t('errors.login.invalid.or.password'));
    case ErrorCode.UNVERIFICATION_EMAIL:
      // The code screen opens without waiting for the request for a code; `void` drops the result
      // of `requestCode`, so the caller does not wait for it either.
      showText(t('errors.login.un.verification.email'));
      navigate(ROUTE_NAME.VERIFY_CODE, { email: given.email });
      return void requestCode(given);
    // Both providers share one notice, as it offers both sign-ins.
    case ErrorCode.NO_PASSWORD_FOR_GOOGLE_ACCOUNT:
    case ErrorCode.NO_PASSWORD_FOR_APPLE_ACCOUNT:
      return notices.onNoPassword();
    default:
      tellFailure(reply);
  }
};
