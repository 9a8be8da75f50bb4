import { COMMENT_STATUS } from '@/Config/community';
import { TEXT_TO_ICON_JSON } from '@/Config/emoticons';
import { MENTION_TYPE } from '@/Config/posts';
import { makeMention } from '@/Components/mentionKit';
import { DEFAULT_IMAGE_SIZE } from '@/Constants/mediaSizes';
import type { CommentDraft, CommentRecord } from '@/State/CommentStore';
import { getImageRatio } from '@/Utils/mediaItem';
import { getImgSize } from '@/Utils/mediaSizes';

import type { CommentInputViewProps } from './types';

type Entry = Partial<CommentDraft>;

const toSentText = (content = '') => {
  const text = content.trim();
  return TEXT_TO_ICON_JSON[text] ?? text;
};

/** How the list shows what was chosen, until the server has it. */
const describePicture = ({ image, sticker }: Entry): Partial<CommentRecord> => {
  const metadata = sticker ? sticker.metadata : image?.metadata;
  const { width, height } = getImgSize(metadata, DEFAULT_IMAGE_SIZE, false, DEFAULT_IMAGE_SIZE.height);
  return {
    picture: sticker ? sticker.picture : (image?.url ?? ''),
    pictureBlur: sticker?.pictureBlur ?? '',
    pictureMetadata: typeof metadata === 'string' ? metadata : '',
    pictureRatio: getImageRatio(image),
    pictureWidth: width,
    pictureHeight: height,
    hadSticker: !!sticker,
    stickerId: sticker?.id,
  };
};

type Writer = Pick<CommentInputViewProps, 'postId' | 'avatar' | 'currentUser'>;

/** A new comment, or a reply, with the record that is shown at once under a temporary id. */
export const getNewComment = (entry: Entry, { postId, avatar, currentUser }: Writer) => {
  const { sticker, image, replyInformation } = entry;
  const now = new Date();
  const content = toSentText(entry.content);
  const previewData: CommentRecord = {
    id: now.getTime(),
    commentId: replyInformation?.commentId ?? now.getTime(),
    content,
    createdAt: now.toISOString(),
    creatorAvatar: avatar ?? undefined,
    creatorName: currentUser?.name ?? '',
    creatorId: currentUser?.id,
    label: currentUser?.label,
    totalLike: 0,
    totalReply: 0,
    reacted: false,
    statisticReaction: [],
    status: COMMENT_STATUS.POSTING,
    ...describePicture(entry),
    media: image,
  };
  return { postId, content, stickerId: sticker?.id, media: image, previewData };
};

/** The changed comment. A picture that stays is named by its id, a new one is uploaded. */
export const getChangedComment = (entry: Entry, comment: CommentRecord, postId: number) => {
  const { sticker, image } = entry;
  const content = toSentText(entry.content);
  const isSameImage = image?.id === comment.imageId;
  const isSamePicture = isSameImage && sticker?.id === comment.stickerId;
  return {
    postId,
    commentId: comment.commentId,
    content,
    stickerId: sticker?.id,
    imageId: isSameImage ? comment.imageId : undefined,
    media: isSameImage ? undefined : image,
    previewData: {
      ...comment,
      content,
      status: COMMENT_STATUS.UPDATING,
      ...(!isSamePicture && describePicture(entry)),
    },
  };
};

/** What the bar holds when a comment is to be changed. */
export const readComment = (comment: CommentRecord): CommentDraft => {
  const { content, stickerId, imageId, media, picture, pictureBlur, pictureMetadata } = comment;
  const kept = imageId ? { id: imageId, url: picture, metadata: pictureMetadata } : undefined;
  return {
    content: content ?? '',
    sticker: stickerId ? { id: stickerId, picture, pictureBlur, metadata: '' } : undefined,
    image: stickerId ? undefined : (media ?? kept),
    replyInformation: undefined,
  };
};

const mentionOf = (id?: number, name?: string | null) =>
  id ? makeMention('@', { id: String(id), name: name ?? '' }, MENTION_TYPE.USER) : undefined;

/**
 * The text of an answer begins with the one who is answered. What was typed already follows; the mention of
 * somebody answered before goes, also when that answer was given up.
 */
export const getReplyText = (entry: Entry, comment: CommentRecord, isOwn: boolean) => {
  const { content = '', replyInformation = entry.cancelledReply } = entry;
  const former = mentionOf(replyInformation?.userId, replyInformation?.userName);
  const typed = former && content.startsWith(former) ? content.slice(former.length).trimStart() : content;
  const mention = isOwn ? undefined : mentionOf(comment.creatorId, comment.creatorName);
  return mention && !typed.startsWith(mention) ? `${mention} ${typed}` : typed;
};
