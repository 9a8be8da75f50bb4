import { COMMENT_STATUS } from '@/Config/community';
import { DEFAULT_IMAGE_SIZE } from '@/Constants/mediaSizes';
import type { GET_COMMENT_LIST_QUERY, ItemOf, ResultOf, ServerChildComment } from '@/Services/documents';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { readRecord } from '@/Utils/json';
import { mapV2 } from '@/Utils/lists';
import { getImgSize } from '@/Utils/mediaSizes';

import type { CommentCount, CommentRecord } from './records';

type ServerComment = ItemOf<ResultOf<typeof GET_COMMENT_LIST_QUERY>['getComments']['data']>;

/** Pictures are shown within a square. */
const getPictureSize = (metadata: unknown) => {
  const { width, height } = getImgSize(metadata, DEFAULT_IMAGE_SIZE, false, DEFAULT_IMAGE_SIZE.height);
  return { pictureWidth: width, pictureHeight: height };
};

/** What comments and replies have in common. */
export const getBaseCommentInformation = (
  comment: ServerChildComment,
): Omit<CommentRecord, 'commentId' | 'totalReply'> => {
  const { mediaContent: image, user, likes } = comment;
  const sticker = isNilOrEmpty(comment.sticker) ? undefined : comment.sticker;
  return {
    id: comment.id,
    content: comment.rawContent,
    createdAt: comment.createdAt,
    creatorAvatar: user?.avatar?.urlTiny,
    creatorName: user?.name,
    creatorId: user?.id,
    label: readRecord(user?.label),
    totalLike: comment.totalLike ?? 0,
    reacted: !isNilOrEmpty(likes),
    emoticonReacted: likes?.[0]?.emoticonType,
    statisticReaction: (comment.statisticReaction ?? []).filter(({ count }) => count > 0),
    picture: sticker ? sticker.urlOptimize : image?.urlBackground,
    pictureBlur: sticker ? sticker.urlBlur : image?.urlBlur,
    ...getPictureSize((sticker ?? image)?.metadata),
    pictureMetadata: image?.metadata,
    status: COMMENT_STATUS.POSTED,
    hadSticker: !!sticker,
    ...(image && { imageId: image.id }),
    ...(sticker && { stickerId: sticker.id }),
  };
};

export const formatCommentItem = (comment: ServerComment): CommentRecord => ({
  ...getBaseCommentInformation(comment),
  commentId: comment.id,
  totalReply: comment.totalReply ?? 0,
});

export const handleChildCommentListFromServer = (
  list: ServerChildComment[] | null | undefined,
  commentId: number,
): { childCommentList: CommentRecord[] } => ({
  childCommentList: mapV2(list, (reply) => ({
    ...getBaseCommentInformation(reply),
    commentId,
    totalReply: 0,
  })),
});

/** The comments of a page, and the replies that came with them, the oldest first, by comment. */
export const handleCommentListFromServer = (list: ServerComment[] | null | undefined) => {
  const comments = mapV2(list, (comment) => comment);
  const childCommentJson: Record<number, CommentRecord[]> = {};
  const childCommentCountJson: Record<number, CommentCount> = {};
  for (const { id, totalReply, childComments } of comments) {
    const { childCommentList } = handleChildCommentListFromServer(childComments, id);
    const next = Math.max(0, (totalReply ?? 0) - childCommentList.length);
    childCommentCountJson[id] = { prev: 0, next };
    childCommentJson[id] = childCommentList.reverse();
  }
  return { commentList: comments.map(formatCommentItem), childCommentJson, childCommentCountJson };
};
