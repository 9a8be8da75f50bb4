/*
 * Turns drafts of sample conversations into stored messages and a conversation row. startWriting
 * opens one album and returns a function to call once per draft, so all drafts written with it
 * take their pictures from the same album. Each call works out the times backwards from the end,
 * stores the messages oldest first and then adds the conversation.
 */
import { pick } from '../../chance.ts';
import type { EmoticonType } from '../../generated.ts';
import { openAlbum } from '../../media/album.ts';
import { markUp } from '../../posts/samples/draft.ts';
import type { World } from '../../world.ts';
import type { ConversationRow, MessageRow } from '../data.ts';
import type { Line } from './line.ts';

const MINUTE = 60_000;
/** The pauses between messages; now and then somebody answers the next day. */
const PAUSES = [1, 2, 1, 9, 3, 1, 47, 2, 1, 5, 1, 640];

/**
 * The first match wins, so an explicit kind overrides the rest, and media beats a sticker or a
 * link.
 */
function kindOf({ kind, media, sticker, link, postId }: Line) {
  if (kind) return kind;
  if (media) return 'ATTACH_FILE_MESSAGE';
  if (sticker) return 'STICKER_MESSAGE';
  if (link) return 'LINK_MESSAGE';
  return postId ? 'SHARE_POST_MESSAGE' : 'SIMPLE_MESSAGES';
}

export type Draft = Pick<ConversationRow, 'code' | 'type' | 'memberIds'> &
  Partial<ConversationRow> & {
    lines: Line[];
    /** How many messages at the end the main user has not read. */
    unreadCount?: number;
  };

/** What turns lines into conversations. */
export function startWriting(world: World, mainId: number) {
  const takePictures = openAlbum(world);

  function react(reactions: string, time: number, senderId: number, memberIds: number[]) {
    const others = memberIds.filter((id) => id !== senderId);
    // "LIKE 2 HAHA 25" becomes a list of 2 LIKE and 25 HAHA. With 27 members there are 26 others
    // to react, so the cut below keeps 24 HAHA.
    const kinds = [...reactions.matchAll(/(\w+) (\d+)/g)].flatMap(([, kind, count]) =>
      Array.from({ length: Number(count) }, () => kind as EmoticonType),
    );
    // Each member reacts once, a second after the one before. The map is thus filled from oldest
    // to newest, which showReactions relies on when it reverses it.
    return new Map(
      kinds
        .slice(0, others.length)
        .map((emoticonId, index) => [
          others[index]!,
          { emoticonId, createdAt: new Date(time + (index + 1) * 1000).toISOString() },
        ]),
    );
  }

  return ({ lines, unreadCount = 0, ...rest }: Draft, endsAt: number) => {
    const { code, memberIds } = rest;
    const otherId = memberIds.find((id) => id !== mainId) ?? mainId;
    const times = [endsAt];
    // Earlier times are put in front until each line has one, so the last line falls exactly on
    // endsAt. The length of the code shifts the choice of pauses between conversations.
    while (times.length < lines.length)
      times.unshift(times[0]! - pick(PAUSES, times.length + code.length) * MINUTE);
    lines.forEach((line, index) => {
      const userId = line.by || otherId;
      // With 5 lines and unreadCount 1, indexes 0 to 3 are read, and the main user is missing from
      // the readers of the last one. The count in unread below has to agree with this.
      const isRead = index < lines.length - unreadCount;
      const row: MessageRow = {
        _id: `${code}-${index + 1}`,
        conversationCode: code,
        messageType: kindOf(line),
        userId,
        message: line.link ?? markUp(world, line.text ?? ''),
        createdAt: new Date(times[index]!).toISOString(),
        status: 'RECEIVED',
        locale: line.locale ?? 'vi',
        postId: line.postId,
        mediaIds: line.sticker ? [world.stickers.need(line.sticker).mediaId] : takePictures(line.media ?? ''),
        replyingMessageId: line.answers ? `${code}-${index + 1 - line.answers}` : undefined,
        isForward: line.isForward,
        notice: { newConversationName: line.newName, userIds: line.about },
        readerIds: memberIds.filter((id) => id !== userId && (isRead || id !== mainId)),
        reactions: react(line.reactions ?? '', times[index]!, userId, memberIds),
      };
      world.messages.set(row._id, row);
    });
    // The draft is spread last, so its own values, such as a group's mutedIds, replace the
    // defaults.
    return world.conversations.add({
      createdAt: new Date(times[0]! - MINUTE).toISOString(),
      unread: { [mainId]: unreadCount },
      mutedIds: [],
      clearedAt: {},
      ...rest,
    });
  };
}
