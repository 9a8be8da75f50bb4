import { noteSender } from '../repeatToken';

const EXPIRED = 401;

/** Sends a request, and once more with a new token when the service says that its token has run out. */
export const withRenewal = async <Answer extends { status: number }>(
  authorization: string,
  send: (authorization: string) => Promise<Answer>,
) => {
  const getNewAuthorization = noteSender(authorization);
  const answer = await send(authorization);
  if (answer.status !== EXPIRED) return answer;
  const newAuthorization = await getNewAuthorization();
  return newAuthorization ? send(newAuthorization) : answer;
};
