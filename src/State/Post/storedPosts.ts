import type { PostJson, PostState } from './state';

const MAX_STORED = 60;

/** What the feeds open with, then the newest. Posts stand in the order of their ids. */
export const chooseStored = (postJson: PostJson, { feedTops }: PostState): PostJson => {
  const newest = Object.keys(postJson).slice(-MAX_STORED).reverse().map(Number);
  const ids = new Set([...Object.values(feedTops).flat(), ...newest]);
  const posts = [...ids].flatMap((id) => postJson[id] ?? []).slice(0, MAX_STORED);
  return Object.fromEntries(posts.map((post) => [post.id, post]));
};
