import { call, race, take, type Effect } from 'redux-saga/effects';

/**
 * A read for a list that is emptied when its screen closes. It gives nothing when that happens first: the
 * page would stand in the list of the next screen.
 */
export function* unlessClosed<Answer>(
  read: () => Promise<Answer>,
  close: { type: string },
): Generator<Effect, Answer | undefined, { answer?: Answer }> {
  const { answer } = yield race({ answer: call(read), closed: take(close.type) });
  return answer;
}
