import type { PostRecord } from './formatters';
import type { PostJson, PostState } from './state';

const MAX_STORED = 60;

/** Cards show the beginning of a plan, which is a tenth of it. */
const withoutWholePlan = <Post extends Pick<PostRecord, 'planData'>>(post: Post): Post => ({
  ...post,
  planData: undefined,
});

/** What the feeds open with, then the newest. Posts stand in the order of their ids. */
export const chooseStored = (postJson: PostJson, { feedTops }: PostState): PostJson => {
  const newest = Object.keys(postJson).slice(-MAX_STORED).reverse().map(Number);
  const ids = new Set([...Object.values(feedTops).flat(), ...newest]);
  const posts = [...ids].flatMap((id) => postJson[id] ?? []).slice(0, MAX_STORED);
  return Object.fromEntries(
    posts.map(({ sourcePost, ...post }) => [
      post.id,
      { ...withoutWholePlan(post), sourcePost: sourcePost && withoutWholePlan(sourcePost) },
    ]),
  );
};
