/*
 * Plays reactions against a fake server whose answers the tests release by hand, so what is shown
 * can be read while a request is still open and again after it ends. The first two tests start
 * from one loaded comment and follow the viewer's reaction through success and refusal, singly and
 * in quick pairs. The last one pages through the people who reacted. `settle` is awaited before
 * the effects of an answer are checked.
 */
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { setAppFlashHost } from '@/Utils/flashMessage';

import { CommentStoreActions, CommentStoreSelectors } from '../CommentStore';
import { ProfileActions } from '../Profile';
import { later, settle, startStore } from '../testStore';
import { ReactionSocialActions as A, ReactionSocialSelectors as S } from '.';

const place = { postId: 1, id: 4, commentId: 4 };
const like = { emoticonType: 'LIKE', count: 2 };

/** A comment that two have liked, the viewer among them. */
const startWithComment = async (reactionSocial: (variables: any) => unknown) => {
  const store = startStore({
    reactionSocial,
    getComments: () => ({ data: [{ id: 4, totalLike: 2, statisticReaction: [like], likes: [{ ...like }] }] }),
  });
  store.dispatch(
    ProfileActions.login({ token: 'T', refreshToken: 'R', currentUser: { id: 7 }, isSetPassword: true }),
  );
  store.dispatch(CommentStoreActions.getCommentRequest({ postId: 1, refresh: true }));
  await settle();
  // Flattens the comment to the viewer's own reaction, the total and one text for each kind, as in
  // ['LIKE', 2, 'LIKE 2'], so that one comparison covers all the counts.
  const shown = () => {
    const comment = CommentStoreSelectors.selectCommentList(1)(store.getState())[0]!;
    const counts = comment.statisticReaction.map(({ emoticonType, count }) => `${emoticonType} ${count}`);
    return [comment.emoticonReacted, comment.totalLike, ...counts];
  };
  const callback = jest.fn();
  const react = (emoticonType?: EMOTICON_TYPE) =>
    store.dispatch(
      A.reactionSocialRequest({ commentId: 4, emoticonType, commentDataExtra: place, callback }),
    );
  return { shown, react, callback };
};
const before = ['LIKE', 2, 'LIKE 2'];

// A change leaves the total at 2 and moves one from LIKE to LOVE, so both stand at 1. Taking back
// lowers the total to 1 and leaves the other person's LIKE.
test.each([
  ['changed', 'LOVE', ['LOVE', 2, 'LIKE 1', 'LOVE 1']],
  ['taken back', undefined, [undefined, 1, 'LIKE 1']],
] as const)(
  'a reaction that is %s shows at once, and goes back when it is refused',
  async (_, next, after) => {
    const answer = later<boolean>();
    const { shown, react, callback } = await startWithComment(() => answer.promise);
    const show = jest.fn();
    setAppFlashHost(show);
    expect(shown()).toEqual(before);
    react(next);
    // Nothing is awaited since the dispatch and the answer is still open, so this state can't come
    // from the server.
    expect(shown()).toEqual(after);
    answer.reject(new Error('refused'));
    await settle();
    expect(shown()).toEqual(before);
    // The callback runs once, with the error first and no result.
    expect(callback.mock.calls).toEqual([[new Error('refused'), undefined]]);
    expect(show).toHaveBeenCalledTimes(1);
  },
);

// The third row is the telling one: LOVE was accepted before WOW was refused, so the comment falls
// back to LOVE and not to the LIKE it began with. In the second row the refusal of LOVE changes
// nothing, as WOW is still waiting.
test.each([
  ['accepted', 'accepted', ['WOW', 2, 'LIKE 1', 'WOW 1']],
  ['refused', 'accepted', ['WOW', 2, 'LIKE 1', 'WOW 1']],
  ['accepted', 'refused', ['LOVE', 2, 'LIKE 1', 'LOVE 1']],
  ['refused', 'refused', before],
])('of two quick reactions, %s and %s, the last one that the server took is shown', async (...given) => {
  const outcomes = given.slice(0, 2);
  const sent: string[] = [];
  const answers = [later<boolean>(), later<boolean>()];
  const { shown, react } = await startWithComment(({ input }) => {
    sent.push(input.emoticonType);
    // The request has just been noted, so the first one gets answer 0 and the second answer 1.
    return answers[sent.length - 1]!.promise;
  });
  react('LOVE');
  react('WOW');
  await settle();
  // One after the other, or the server might end up with the first.
  expect(sent).toEqual(['LOVE']);
  for (const [index, outcome] of outcomes.entries()) {
    // Holds in both rounds: the outcome of LOVE must not disturb the newer WOW while that is still
    // open.
    expect(shown()[0]).toBe('WOW');
    if (outcome === 'accepted') answers[index]!.resolve(true);
    else answers[index]!.reject(new Error('refused'));
    await settle();
  }
  expect(sent).toEqual(['LOVE', 'WOW']);
  expect(shown()).toEqual(given[2]);
});

test('users who reacted are kept by kind; a page that comes after the screen has closed is dropped', async () => {
  const late = later<object>();
  const user = (id: number) => ({ emoticonType: 'LOVE', user: { id, followings: [] } });
  const store = startStore({
    getReactions: ({ filter: { offset, where } }) => {
      if (where.emoticonType === 'WOW') return late.promise;
      // The second page repeats user 2, so the list for LOVE must come out as 1,2,3 without a
      // double.
      return { data: offset ? [user(2), user(3)] : [user(1), user(2)] };
    },
  });
  const read = async (offset: number, emoticonType?: EMOTICON_TYPE, postId = 1) => {
    store.dispatch(A.getReactionsRequest({ filter: { where: { postId, emoticonType }, limit: 2, offset } }));
    await settle();
  };
  const lists = () =>
    Object.entries(S.selectListUserReactions()(store.getState())).map(
      ([kind, users]) => `${kind} ${users.map(({ id }) => id).join()}`,
    );
  await read(0);
  await read(0, 'LOVE');
  await read(2, 'LOVE');
  expect(lists()).toEqual(['ALL 1,2', 'LOVE 1,2,3']);
  // A second sheet, above the first one.
  await read(0, 'HAHA', 2);
  // Post 2 is another subject, so asking about it has emptied the ALL and LOVE lists of post 1.
  expect(lists()).toEqual(['HAHA 1,2']);
  await read(0, 'WOW');
  // The sheet closes while the page for WOW is still open; user 9 arrives afterwards and must not
  // bring a list back.
  store.dispatch(A.clearDataReaction());
  late.resolve({ data: [user(9)] });
  await settle();
  expect(lists()).toEqual([]);
});
