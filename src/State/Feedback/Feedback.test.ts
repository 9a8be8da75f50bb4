/*
 * Runs the feedback saga and reducer against a store with stubbed server answers and a mocked
 * upload. The first test follows paging, creation and logout; the second checks that a failed
 * upload stops the mutation and shows the user a single message.
 */
import { t } from '@/Locales';
import { uploadMedia } from '@/Services/media/upload';
import { setAppFlashHost } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import { ProfileActions } from '../Profile';
import { settle, startStore } from '../testStore';
import { FeedbackActions as A, FeedbackSelectors as S } from '.';

jest.mock('@/Services/media/upload', () => ({ uploadMedia: jest.fn() }));
/**
 * Queues one upload answer. Status 0 stands for no connection and makes ok false.
 */
const answerUpload = (body: object, status = 200) =>
  jest.mocked(uploadMedia).mockResolvedValueOnce({ ok: !!status, status, json: () => body as never });

const medias = [{ uri: 'a.jpg' }, { uri: 'b.jpg' }];

test('a new feedback leads the list; pages follow each other; nothing stays for the next user', async () => {
  const createFeedback = jest.fn(({ input }) => ({ id: 9, content: input.content }));
  const store = startStore({
    createFeedback,
    // The pages overlap: offset 0 gives 3, 2 and offset 1 gives 2, 1. The list must still hold 2
    // once.
    getFeedbacks: ({ filter: { offset } }) => ({ count: 3, data: [{ id: 3 - offset }, { id: 2 - offset }] }),
  });
  const ids = () => S.selectFeedbackList(store.getState()).map(({ id }) => id);
  for (const offset of [0, 1]) {
    store.dispatch(A.getFeedbackRequest({ offset }));
    await settle();
  }
  expect(ids()).toEqual([3, 2, 1]);

  answerUpload([{ id: 21 }, { id: 22 }]);
  store.dispatch(A.createFeedbackRequest({ content: 'Hay quá', medias }));
  await settle();
  // The ids from the upload answer must reach the mutation.
  expect(createFeedback.mock.calls[0]![0].input).toMatchObject({ mediaContentIds: [21, 22] });
  // The new feedback goes to the front, and the total rises from 3 to 4 without another read.
  expect([ids(), S.selectFeedbackTotal(store.getState())]).toEqual([[9, 3, 2, 1], 4]);

  store.dispatch(ProfileActions.logout());
  expect([ids(), S.selectFeedbackTotal(store.getState())]).toEqual([[], 0]);
});

// Each row names the case, sets up the failure, and gives the expected message keys and the reason
// in the error. The first row answers with status 200, so there the body alone tells of the
// refusal.
test.each([
  ['refused', () => answerUpload({ message: 'LIMIT_FILE_SIZE' }), ['upload.failure'], 'LIMIT_FILE_SIZE'],
  [
    'of a file that cannot be read',
    () => jest.mocked(uploadMedia).mockRejectedValueOnce(new Error('unreadable')),
    ['upload.unreadable'],
    'unreadable',
  ],
  [
    'without a line',
    () => answerUpload({ message: 'UPLOAD_FAILED_0' }, 0),
    ['errors.network.unavailable'],
    'No answer',
  ],
] as const)('an upload %s stops the feedback, and the user reads one message', async (...row) => {
  const [, fail, texts, reason] = row;
  const createFeedback = jest.fn();
  const store = startStore({ createFeedback });
  const told: (string | undefined)[] = [];
  setAppFlashHost(({ message }) => told.push(message));
  fail();
  // Wraps the real tellFailure, so the message it may show is counted along with those from
  // elsewhere.
  const callback = jest.fn(tellFailure);
  store.dispatch(A.createFeedbackRequest({ content: 'x', medias, callback }));
  await settle();
  expect(createFeedback).not.toHaveBeenCalled();
  expect(told).toEqual(texts.map((text) => t(text)));
  // The callback runs once, with the error first and no result.
  expect(callback.mock.calls).toEqual([[new Error(reason), undefined]]);
  expect(S.selectCreateFeedbackLoading(store.getState())).toBe(false);
});
