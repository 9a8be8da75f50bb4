import { ErrorCode } from '@/Config/errorCodes';

import { noteSender } from './repeatToken';

const UNAUTHORIZED = 401;
/** The standard text for this status: a service that sends it has given no code of its own. */
const REASON_PHRASE = 'Unauthorized';

/** The one rule for all clients. Any other refusal, such as for a wrong password, says nothing about the token. */
export const checkIsExpired = (status?: number, code?: string) =>
  code === ErrorCode.EXPIRED_ACCESS_TOKEN || (status === UNAUTHORIZED && (!code || code === REASON_PHRASE));

/**
 * Sends a request, and once more with a new token when its token has run out. `readCode` finds the code in an
 * answer that refuses.
 */
export const withRenewal = async <Answer extends { status: number }>(
  authorization: string,
  send: (authorization: string) => Promise<Answer>,
  readCode: (answer: Answer) => string | undefined | Promise<string | undefined>,
) => {
  const getNewAuthorization = noteSender(authorization);
  const answer = await send(authorization);
  if (!checkIsExpired(answer.status, await readCode(answer))) return answer;
  const newAuthorization = await getNewAuthorization();
  return newAuthorization ? send(newAuthorization) : answer;
};
