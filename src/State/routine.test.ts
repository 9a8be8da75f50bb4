import { configureStore, createAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { all, call, put } from 'redux-saga/effects';

import { overtaken, routine, takeEach, takeFirst, takeLatestByKey, wait, type Callback } from './routine';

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
    reducer: (_, action) => {
      if (success.match(action)) outcomes.push(action.payload);
      if (failure.match(action)) outcomes.push('failed');
      return null;
    },
    middleware: (standard) => standard({ serializableCheck: false }).concat(sagas),
  });
  sagas.run(function* () {
    yield all([call(policy, undefined as never, run, signOut.type)]);
  });
  const callback = jest.fn();
  const send = (region: string, value = 0) => store.dispatch(request({ region, value, callback }));
  return { answers, outcomes, send, callback, leave: () => store.dispatch(signOut()) };
};
const settle = () => new Promise(setImmediate);

test('reads: the newest request of a key wins, other keys go on beside it', async () => {
  const { answers, outcomes, send, callback } = start(takeLatestByKey);
  send('north');
  send('south');
  send('north');
  answers[0]!(1);
  answers[1]!(2);
  answers[2]!(3);
  await settle();
  expect(outcomes).toEqual([2, 3]);
  expect(callback.mock.calls).toEqual([
    [overtaken, undefined],
    [undefined, 2],
    [undefined, 3],
  ]);
});

test.each([takeLatestByKey, takeEach, takeFirst])(
  'signing out ends what runs as a failure',
  async (policy) => {
    const { answers, outcomes, send, callback, leave } = start(policy);
    send('north');
    leave();
    answers[0]!(1);
    await settle();
    expect(outcomes).toEqual(['failed']);
    expect(callback).toHaveBeenCalledTimes(1);
    send('north');
    answers[1]!(2);
    await settle();
    expect(outcomes).toEqual(['failed', 2]);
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
  expect(callback).toHaveBeenCalledTimes(3);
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
