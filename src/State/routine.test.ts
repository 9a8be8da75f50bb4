import { configureStore, createAction, createReducer } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { all, call, put } from 'redux-saga/effects';

import { addLoadingFlags } from './loadingFlags';
import {
  refused,
  routine,
  takeEach,
  takeFirst,
  takeLatestByKey,
  takeTurns,
  wait,
  type Callback,
} from './routine';

type Given = { region: string; value: number } & Callback<number>;
const request = createAction<Given>('request');
const success = createAction<number>('success');
const failure = createAction<Given>('failure');
const signOut = createAction('signOut');

const start = (policy: typeof takeEach) => {
  const answers: ((answer: number | Error) => void)[] = [];
  const outcomes: unknown[] = [];
  const ask = () =>
    new Promise<number>((resolve, reject) =>
      answers.push((answer) => (typeof answer === 'number' ? resolve(answer) : reject(answer))),
    );
  const run = routine(
    request,
    failure,
    function* () {
      const answer = yield* wait(ask());
      yield put(success(answer));
      return answer;
    },
    ({ region }) => region,
  );
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: createReducer({ loading: false }, (builder) => {
      builder
        .addCase(success, (_, { payload }) => void outcomes.push(payload))
        .addCase(failure, () => void outcomes.push('failed'));
      addLoadingFlags(builder, { loading: request });
    }),
    middleware: (standard) => standard({ serializableCheck: false }).concat(sagas),
  });
  sagas.run(function* () {
    yield all([call(policy, undefined as never, run, signOut.type)]);
  });
  const callback = jest.fn();
  const send = (region: string, value = 0) => store.dispatch(request({ region, value, callback }));
  const isLoading = () => store.getState().loading;
  return { answers, outcomes, send, callback, isLoading, leave: () => store.dispatch(signOut()) };
};
const settle = () => new Promise(setImmediate);

test('reads: the newest request of a key wins, and the ones before it end with its answer', async () => {
  const { answers, outcomes, send, callback, isLoading } = start(takeLatestByKey);
  send('north');
  send('south');
  send('north');
  answers[0]!(1);
  answers[1]!(2);
  await settle();
  expect(callback.mock.calls).toEqual([[undefined, 2]]);
  expect(isLoading()).toBe(true);
  answers[2]!(3);
  await settle();
  expect(outcomes).toEqual([2, 3]);
  expect(callback.mock.calls.slice(1)).toEqual([
    [undefined, 3],
    [undefined, 3],
  ]);
  expect(isLoading()).toBe(false);
});

test('turns: one of a key after the other, whatever becomes of each', async () => {
  const { answers, outcomes, send, callback, isLoading } = start(takeTurns);
  send('north');
  send('south');
  send('north');
  send('north', 1);
  // Whoever asks for what waits already waits with it.
  send('north', 1);
  expect(answers).toHaveLength(2);
  answers[0]!(new Error('refused'));
  await settle();
  expect(answers).toHaveLength(3);
  answers[2]!(3);
  answers[1]!(2);
  await settle();
  answers[3]!(4);
  expect(isLoading()).toBe(true);
  await settle();
  expect(outcomes).toEqual(['failed', 3, 2, 4]);
  expect(callback).toHaveBeenCalledTimes(5);
  expect(isLoading()).toBe(false);
});

test('turns: who goes back to an earlier choice has that one last', async () => {
  const { answers, send } = start(takeTurns);
  for (const value of [0, 1, 2, 1]) send('north', value);
  for (const place of [0, 1, 2]) {
    answers[place]!(place);
    await settle();
  }
  expect(answers).toHaveLength(4);
});

test.each([takeLatestByKey, takeEach, takeFirst, takeTurns])(
  'signing out ends what runs, without an answer or a failure for the emptied state',
  async (policy) => {
    const { answers, outcomes, send, callback, isLoading, leave } = start(policy);
    send('north');
    leave();
    answers[0]!(1);
    await settle();
    expect(outcomes).toEqual([]);
    expect(callback).toHaveBeenCalledTimes(1);
    expect(isLoading()).toBe(false);
    send('north');
    answers[1]!(2);
    await settle();
    expect(outcomes).toEqual([2]);
  },
);

test('writes all run to their end, a failure reaches its caller', async () => {
  const { answers, outcomes, send, callback } = start(takeEach);
  send('north');
  send('north');
  const refusal = new Error('refused');
  answers[1]!(refusal);
  answers[0]!(1);
  await settle();
  expect(outcomes).toEqual(['failed', 1]);
  expect(callback.mock.calls).toEqual([
    [refusal, undefined],
    [undefined, 1],
  ]);
});

test('pages: while one of a key is on its way, another is refused', async () => {
  const { answers, outcomes, send, callback } = start(takeFirst);
  send('north');
  send('north');
  expect(answers).toHaveLength(1);
  answers[0]!(1);
  await settle();
  send('north');
  answers[1]!(2);
  await settle();
  expect(outcomes).toEqual([1, 2]);
  expect(callback.mock.calls).toEqual([
    [refused, undefined],
    [undefined, 1],
    [undefined, 2],
  ]);
});

test('a caller that fails at the answer ends no other routine', async () => {
  const { answers, outcomes, send, callback } = start(takeFirst);
  callback.mockImplementation(() => {
    throw new Error('The screen is gone');
  });
  send('north');
  send('north');
  answers[0]!(1);
  await settle();
  send('north');
  answers[1]!(2);
  await settle();
  expect(outcomes).toEqual([1, 2]);
});
