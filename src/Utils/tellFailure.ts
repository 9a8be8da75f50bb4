import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { ErrorCode } from '@/Config/errorCodes';
import { t } from '@/Locales';

import { getMessageError, showErrorMessage } from './flashMessage';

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

/** A failed answer of one of the REST services, or an error of the GraphQL transport. */
type Answer = { status?: number; statusCode?: number; data?: { error?: { message?: unknown } } };

/** The service's code; without an answer there is none. */
const readCode = (failure: unknown) => {
  if (CombinedGraphQLErrors.is(failure)) return failure.errors[0].message;
  const { status, statusCode, data } = (failure ?? {}) as Answer;
  if (!status && !statusCode && !data) return undefined;
  const code = data?.error?.message;
  return typeof code === 'string' ? code : '';
};

/** Whether the line is to blame, and no service. */
export const checkIsUnanswered = (failure: unknown) => readCode(failure) === undefined;

/** Whether what was asked for is no longer there, or closed to the user. */
export const checkIsGone = (failure: unknown) =>
  // An empty answer has made a failure of its own.
  GONE.includes(readCode(failure) ?? (failure as Partial<Error> | undefined)?.message ?? '');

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
