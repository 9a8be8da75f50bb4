import { tell, type Subject } from '../users/tell.ts';
import type { World } from '../world.ts';
import type { PostRow } from './data.ts';
import { canRead } from './visible.ts';

const namedIn = (text: string) =>
  [...text.matchAll(/@\[[^\]]*\]\(userId:(\d+)\)/g)].map(([, id]) => Number(id));

/** Lets those know whom a post or comment names or tags, unless the post is closed to them. */
export function tellMentioned(
  world: World,
  post: PostRow,
  text: string,
  kind: 'MENTION_POST' | 'MENTION_COMMENT',
  creatorId: number,
  subject: Subject,
) {
  const tagged = kind === 'MENTION_POST' ? post.taggedUserIds : [];
  const readers = [...namedIn(text), ...tagged].filter((id) => {
    const viewer = world.accounts.get(id);
    return viewer && canRead({ world, viewer }, post);
  });
  tell(world, readers, kind, creatorId, subject);
}
