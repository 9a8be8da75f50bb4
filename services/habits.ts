import type { RequestHandler } from 'express';
import type { World } from './world.ts';

/** Ways in which other services are more awkward than this one, and right all the same. All are off. */
export type Habits = {
  /** GraphQL refuses with this status of HTTP in place of 200. */
  refusesWith?: number;
  /** What has run out is told by the status 401 alone. */
  hidesExpiry?: boolean;
  /** A renewal needs the old token in its header. */
  wantsOldToken?: boolean;
  /** Where there is nothing to tell, the answer is a plain "OK". */
  saysOk?: boolean;
  /** A change that GraphQL has made is answered with null. */
  answersNull?: boolean;
};

const isEmpty = (body: unknown) => JSON.stringify(body) === '{}';

export const sayOk =
  ({ habits }: World): RequestHandler =>
  (_request, response, next) => {
    const sendJson = response.json.bind(response);
    response.json = (body) =>
      habits.saysOk && isEmpty(body) ? response.type('text/plain').send('OK') : sendJson(body);
    next();
  };

const isDone = (answer: unknown) => {
  const { success, status } = Object(answer) as { success?: unknown; status?: unknown };
  return answer === true || success === true || status === true;
};

/** The data of a GraphQL answer, without what says no more than that it is done. */
export const withoutDone = (data: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(data).map(([field, answer]) => [field, isDone(answer) ? null : answer]));
