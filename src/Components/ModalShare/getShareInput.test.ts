import { getShareInput } from './getShareInput';

const entry = { content: 'Xem nè', accessType: 'FOLLOW' } as const;
const always = { ...entry, showOnMode: 'PROFILE', tagPostRequest: { userIds: [] } };

test.each([
  ['a post by its own id and writer', 'EXPERIENCE', undefined, { ...always, postId: 4, creatorId: 2 }],
  ['of a shared post what it shares', 'SHARED', { id: 1 }, { ...always, postId: 1 }],
  ['nothing when that is gone', 'SHARED', null, undefined],
])('shares %s', (_name, postType, sourcePost, input) => {
  const post = { postId: 4, content: '', creator: { id: 2 }, postType, sourcePost };
  expect(getShareInput(post as never, entry)).toEqual(input);
});
