/*
 * Writes the sample comments: the scripted talk under the reunion post, drawn small talk under the
 * other open posts, and at the end the talk about goods. Posts and accounts have to be in the
 * world before it runs. The draws come from one generator with a fixed seed, so their order
 * matters: one draw more or less shifts those that follow.
 */
import { createChance, pick } from '../chance.ts';
import { openAlbum } from '../media/album.ts';
import type { PostRow } from '../posts/data.ts';
import { REUNION } from '../posts/samples/index.ts';
import { WRITERS } from '../users/samples.ts';
import type { World } from '../world.ts';
import type { CommentRow } from './data.ts';
import { seedGoodsTalk } from './goodsTalk.ts';
import { ANSWERS, REUNION_TALK, SMALL_TALK } from './talk.ts';

export function seedComments(world: World) {
  const takePictures = openAlbum(world);
  const chance = createChance(7);
  // A whole number below count: upTo(7) gives 0 to 6.
  const upTo = (count: number) => Math.floor(chance() * count);

  /** A comment at its part of the way from the post to now. */
  function say(
    post: PostRow,
    part: number,
    row: Partial<CommentRow> & { userId: number; rawContent: string },
  ) {
    // A part of 0.5 under a post ten days old lies five days back. Up to five reactions are drawn,
    // fewer if a writer is drawn twice, as the Map keeps one for each.
    const from = Date.parse(post.createdAt);
    return world.comments.add({
      postId: post.id,
      createdAt: new Date(from + (world.start - from) * part).toISOString(),
      reactions: new Map(Array.from({ length: upTo(6) }, () => [pick(WRITERS, upTo(60)), 'LIKE'])),
      ...row,
    });
  }

  const reunion = world.posts.need(REUNION);
  // Turns '@{1}' into '@[name](userId:1)' with the account's present name; an id has to belong to
  // an existing account.
  const nameThem = (text: string) =>
    text.replace(
      /@\{(\d+)\}/g,
      (_, id: string) => `@[${world.accounts.need(Number(id)).name}](userId:${id})`,
    );
  const write = ({ by, text, sticker, media }: (typeof REUNION_TALK)[number]) => ({
    userId: by,
    rawContent: nameThem(text),
    stickerId: sticker,
    mediaId: media ? takePictures(media)[0] : undefined,
  });
  REUNION_TALK.forEach(({ replies = [], ...line }, index) => {
    // Comments lie 1/15 apart and replies 1/150, so up to nine replies fit before the next
    // comment.
    const part = (index + 1) / 15;
    const { id } = say(reunion, part, write(line));
    replies.forEach((reply, number) =>
      say(reunion, part + (number + 1) / 150, { commentId: id, ...write(reply) }),
    );
  });

  const open = ({ id, accessType, blockedAt }: PostRow) =>
    id !== REUNION && accessType !== 'PRIVATE' && !blockedAt;
  for (const post of world.posts.where(open)) {
    const count = upTo(7);
    const first = upTo(SMALL_TALK.length);
    for (let index = 0; index < count; index += 1) {
      // Spreads the comments evenly without touching either end: three of them stand at 1/4, 1/2
      // and 3/4.
      const part = (index + 1) / (count + 1);
      const userId = pick(WRITERS, first * 3 + index * 7);
      // Authors do not comment on their own posts, so a post may get fewer than count.
      if (userId === post.creatorId) continue;
      const { id } = say(post, part, {
        userId,
        rawContent: pick(SMALL_TALK, first + index * 5),
      });
      // Goes on to an answer only when 0 is drawn, about one time in four.
      if (upTo(4)) continue;
      const rawContent = pick(ANSWERS, first + index);
      // The last comment stands at 6/7 at the latest, so adding 0.05 still stays before the
      // world's start, and before the next comment as well.
      say(post, part + 0.05, { commentId: id, userId: post.creatorId, rawContent });
    }
  }
  seedGoodsTalk(world);
}
