/*
 * Checks how an entry of the comment bar becomes a request and the record shown meanwhile. Each
 * row of the table starts from what readComment makes of a stored comment, applies one change and
 * states apart what is sent and what is shown.
 */
import { COMMENT_STATUS } from '@/Config/community';
import type { CommentRecord } from '@/State/CommentStore';

import { getChangedComment, getNewComment, readComment } from './CommentInput.helper';

/**
 * Id 7 in thread 5 makes this a reply: the request names 5, while the preview keeps 7.
 */
const comment = (more: Partial<CommentRecord>): CommentRecord => ({
  id: 7,
  commentId: 5,
  content: 'Old',
  createdAt: '2026-02-01T00:00:00Z',
  totalLike: 3,
  totalReply: 0,
  reacted: false,
  statisticReaction: [],
  status: COMMENT_STATUS.POSTED,
  ...more,
});
const PHOTO = comment({ imageId: 4, picture: 'photo.jpg', pictureWidth: 60 });
const STICKER = comment({ stickerId: 8, picture: 'pig.png', hadSticker: true });
/**
 * Its id is not the imageId 4 of PHOTO, so it counts as new and goes out as media; 40 by 20 gives
 * the ratio 2.
 */
const picked = { id: 'asset', uri: 'new.jpg', url: 'new.jpg', metadata: '{"width":40,"height":20}' };
const pig = { id: 9, picture: 'pig-2.png' };

test.each([
  ['a photo that stays', PHOTO, {}, { imageId: 4 }, { picture: 'photo.jpg', pictureWidth: 60 }],
  ['a photo taken away', PHOTO, { image: undefined }, {}, { picture: '' }],
  ['another photo', PHOTO, { image: picked }, { media: picked }, { picture: 'new.jpg', pictureRatio: 2 }],
  [
    'a sticker for a photo',
    PHOTO,
    { image: undefined, sticker: pig },
    { stickerId: 9 },
    { hadSticker: true, stickerId: 9 },
  ],
  ['a sticker that stays', STICKER, {}, { stickerId: 8 }, { picture: 'pig.png', hadSticker: true }],
  [
    'a photo for a sticker',
    STICKER,
    { image: picked, sticker: undefined },
    { media: picked },
    { hadSticker: false },
  ],
])('a changed comment with %s', (_name, record, change, sent, shown) => {
  const entry = { ...readComment(record), content: ' New ', ...change };
  const { previewData, ...request } = getChangedComment(entry, record, 1);
  // A row names under `sent` what may be set; toEqual fails on any other of these three that has a
  // value.
  const none = { stickerId: undefined, imageId: undefined, media: undefined };
  expect(request).toEqual({ postId: 1, commentId: 5, content: 'New', ...none, ...sent });
  expect(previewData).toMatchObject({ id: 7, totalLike: 3, content: 'New', status: 'UPDATING', ...shown });
});

test('an answer stands in its thread under an id of its own', () => {
  const entry = { content: '', sticker: pig, replyInformation: { userId: 2, commentId: 5 } };
  const { previewData, ...request } = getNewComment(entry, { postId: 1, currentUser: null });
  expect(request).toEqual({ postId: 1, content: '', stickerId: 9, media: undefined });
  expect(previewData).toMatchObject({ commentId: 5, hadSticker: true, picture: 'pig-2.png' });
  // Both come from the same Date, so parsing createdAt gives the temporary id back.
  expect(previewData.id).toBe(Date.parse(previewData.createdAt));
});
