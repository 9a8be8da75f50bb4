import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client/errors';

import { ErrorCode } from '@/Config/errorCodes';
import { t } from '@/Locales';

import { getMessageError, showErrorMessage } from './flashMessage';
import { LineFailure } from './lineFailure';

/** An ending that no user needs to be told of, such as their own signing out. */
export class QuietFailure extends Error {}

const GONE: readonly string[] = [
  ErrorCode.OBJECT_NOT_FOUND,
  ErrorCode.USER_NOT_FOUND,
  ErrorCode.USER_NOT_AVAILABLE,
  ErrorCode.POST_NOT_AVAILABLE,
  ErrorCode.POST_IS_NOT_AVAILABLE,
  ErrorCode.COMMENT_NOT_FOUND,
  ErrorCode.PLANS_NOT_FOUND,
  ErrorCode.WHERE_NOT_FOUND,
  ErrorCode.STAY_NOT_FOUND,
  ErrorCode.ACTIVITY_NOT_FOUND,
  ErrorCode.CONVERSATION_NOT_FOUND,
];

/** A failed reply of a REST service: what it says, or what kept it from answering. */
type FailedReply = { data?: { error?: { message?: unknown } }; failure?: unknown };

/** The service's code, or the same word from the app itself. There is none where no answer came. */
const readCode = (failure: unknown): string | undefined => {
  if (failure instanceof LineFailure) return undefined;
  if (CombinedGraphQLErrors.is(failure)) {
    const { message } = failure.errors[0];
    // Its renewal got no answer.
    return message === ErrorCode.EXPIRED_ACCESS_TOKEN ? undefined : message;
  }
  if (failure instanceof Error) return failure.message;
  const reply = (failure ?? {}) as FailedReply;
  if (reply.failure) return readCode(reply.failure);
  const code = reply.data?.error?.message;
  return typeof code === 'string' ? code : '';
};

/** Whether the line is to blame, and no service. */
export const checkIsUnanswered = (failure: unknown) => readCode(failure) === undefined;

/** Whether the service may have done it all the same: a gateway that gives up knows no more than a lost line. */
export const checkIsUnsure = (failure: unknown) =>
  !!failure && (checkIsUnanswered(failure) || ServerError.is(failure) || ServerParseError.is(failure));

/** Whether what was asked for is no longer there. */
export const checkIsGone = (failure: unknown) => GONE.includes(readCode(failure) ?? '');

/** Of something to read: whether it is gone, or its owner has shut the user out. Asking again would not help. */
export const checkIsClosed = (failure: unknown) =>
  checkIsGone(failure) || readCode(failure) === ErrorCode.PERMISSION_DENIED;

/** Says in the current language why a request has failed. */
export const describeFailure = (failure: unknown) => {
  const code = readCode(failure);
  if (code === undefined) return t('errors.network.unavailable');
  if (GONE.includes(code)) return t('post.content.not.available');
  return getMessageError(code) || t('errors.general');
};

/**
 * For what the user has started by their own press: takes the failed reply of a REST service, or what a request's
 * callback gets, so that it may stand there itself (`callback: tellFailure`).
 */
export const tellFailure = (failure?: unknown) => {
  if (!failure || failure instanceof QuietFailure) return;
  showErrorMessage({ message: describeFailure(failure), intoModal: true });
};
