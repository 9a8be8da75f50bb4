import { ApolloLink } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';
import { concatMap, from, lastValueFrom, of } from 'rxjs';

import { ErrorCode } from '@/Config/errorCodes';
import { listIgnoreErrorQuery } from '@/Config/ignoredErrors';
import { getCurrentRoute, navigate, ROUTE_NAME } from '@/Navigation/service';
import { getCurrentUserId } from '@/Utils/currentUser';
import { getMessageError, showErrorMessage } from '@/Utils/flashMessage';
import { getFormatToken, getUserToken } from '@/Utils/tokens';

import { AuthService } from '../logout';
import { noteSender } from '../repeatToken';
import { checkIsExpired } from '../withRenewal';

const LOGIN_SCREEN_DELAY = 1500;

type ErrorDetails = {
  exception?: { meta?: { statusCode?: number } };
  responseBody?: { error?: { blockMessage?: string; blockedKey?: string } };
};
const detailsOf = (error: GraphQLFormattedError) => (error.extensions ?? {}) as ErrorDetails;

/** Opens the log-in screen, unless somebody has gone on to another screen or signed in meanwhile. */
const openLogin = () => {
  if (!getUserToken() && getCurrentRoute().name === ROUTE_NAME.HOME)
    navigate(ROUTE_NAME.AUTHENTICATION, { screen: ROUTE_NAME.LOGIN });
};

const leaveBlockedAccount = (error: GraphQLFormattedError) => {
  const { blockMessage = '', blockedKey = '' } = detailsOf(error).responseBody?.error ?? {};
  AuthService.logout?.({ isBlocked: true, blockMessage, blockKey: blockedKey });
};

const leaveInvalidSession = () => {
  AuthService.logout?.();
  navigate(ROUTE_NAME.TAB_HOME, { screen: ROUTE_NAME.HOME });
  setTimeout(openLogin, LOGIN_SCREEN_DELAY);
};

/**
 * Reacts to the first error of an answer. Operations on the silent list tell their callers only, yet their
 * expired tokens are renewed like all others. A request sent again goes straight to the time-out and
 * transport stages, so it is never renewed twice.
 */
export const errorLink = new ApolloLink((operation, forward) => {
  const { authorization } = operation.getContext().headers;
  const getNewAuthorization = noteSender(authorization);
  const senderId = getCurrentUserId();

  const sendAgain = (newAuthorization: string) => {
    operation.setContext(({ headers }) => ({ headers: { ...headers, authorization: newAuthorization } }));
    if ('token' in operation.variables)
      operation.variables = { ...operation.variables, token: newAuthorization };
    return lastValueFrom(forward(operation));
  };

  const handle = async (answer: ApolloLink.Result): Promise<ApolloLink.Result> => {
    const error = answer.errors?.[0];
    if (!error) return answer;
    const code = error.message;
    const status = detailsOf(error).exception?.meta?.statusCode;
    if (checkIsExpired(status, code)) {
      const newAuthorization = await getNewAuthorization();
      return newAuthorization ? sendAgain(newAuthorization) : answer;
    }
    if (listIgnoreErrorQuery.includes(operation.operationName ?? '')) return answer;

    // An answer to somebody who has signed out or changed accounts meanwhile says nothing to the present one.
    if (senderId !== getCurrentUserId()) return answer;
    // That somebody is too far from a place to have been there is explained by a dialog of its own.
    const isExplained = code === ErrorCode.LIMIT_DISTANCE_SIZE;
    if (!isExplained && status !== 401) showErrorMessage({ message: getMessageError(code) });
    // Nor does one to a former session of the same user.
    const isPresentSession = authorization === getFormatToken();
    if (isPresentSession && code === ErrorCode.ACCOUNT_HAS_BEEN_BLOCKED) leaveBlockedAccount(error);
    if (isPresentSession && code === ErrorCode.INVALID_TOKEN) leaveInvalidSession();
    return answer;
  };

  return forward(operation).pipe(
    concatMap((answer) => ('errors' in answer && answer.errors?.length ? from(handle(answer)) : of(answer))),
  );
});
