import { ErrorCode } from '@/Config/errorCodes';
import { t } from '@/Locales';
import type { Refusal } from '@/Services/rest/client';
import { getMessageError, showErrorMessage } from '@/Utils/flashMessage';
import { readRecord } from '@/Utils/json';

/** What the service tells of an account that is shut. */
export type RefusalDetail = {
  errorMessage?: string;
  blockMessage?: string;
  blockedKey?: string;
  isPermanentLock?: boolean;
  isPermanentDelete?: boolean;
};

/** Why the service refuses: a code, and for a shut account the detail that stands in the code's place. */
export const readRefusal = (answer?: Refusal) => {
  const code = answer?.error?.message ?? '';
  return { code, detail: readRecord<RefusalDetail>(code) };
};

/** For an account that nobody can sign in to, by its address. */
export const isShut = ({ errorMessage }: RefusalDetail) =>
  errorMessage === ErrorCode.ACCOUNT_HAS_BEEN_BLOCKED || errorMessage === 'ACCOUNT_HAS_BEEN_DELETED';

/** Tells why a request has failed, if there are words for the reason; without an answer there is no `answer`. */
export const showRefusal = (answer?: Refusal) =>
  showErrorMessage({
    message: answer ? getMessageError(readRefusal(answer).code) : t('errors.network.unavailable'),
  });
