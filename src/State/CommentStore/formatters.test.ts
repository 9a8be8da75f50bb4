import { DEFAULT_IMAGE_SIZE } from '@/Constants/mediaSizes';

import { handleCommentListFromServer } from '.';

const { width: SIDE } = DEFAULT_IMAGE_SIZE;
const server = (id: number, more = {}) => ({ id, createdAt: '2026-01-01T00:00:00Z', ...more }) as never;
const format = (more: object) => handleCommentListFromServer([server(1, more)]).commentList[0]!;

test('a sticker stands before an image, whose data stays for the viewer', () => {
  const sticker = { id: 3, urlOptimize: 'sticker', urlBlur: 'blur', metadata: '{"width":10,"height":20}' };
  const mediaContent = { id: 4, urlBackground: 'image', metadata: '{"width":20,"height":10}' };
  const both = { picture: 'sticker', pictureBlur: 'blur', pictureMetadata: mediaContent.metadata };
  expect(format({ sticker, mediaContent })).toMatchObject({ ...both, stickerId: 3, imageId: 4 });
});

test.each([
  ['wide', { width: 20, height: 10 }, [SIDE, SIDE / 2]],
  ['high', { width: 10, height: 20 }, [SIDE / 2, SIDE]],
  ['of unknown size', { width: 0 }, [SIDE, SIDE]],
])('a picture that is %s fits into the square', (_, size, expected) => {
  const { pictureWidth, pictureHeight } = format({ mediaContent: { id: 4, metadata: JSON.stringify(size) } });
  expect([pictureWidth, pictureHeight]).toEqual(expected);
});

test('a page tells the replies to its comments, and no count falls below zero', () => {
  const childComments = [server(12), server(11)];
  const list = [server(1, { totalReply: 1, childComments }), server(2, { totalReply: 4 })];
  const { commentList, childCommentJson, childCommentCountJson } = handleCommentListFromServer(list);
  expect(commentList.map(({ id }) => id)).toEqual([1, 2]);
  expect(childCommentJson[1]?.map(({ id, commentId }) => [id, commentId])).toEqual([
    [11, 1],
    [12, 1],
  ]);
  expect(childCommentCountJson).toEqual({ 1: { prev: 0, next: 0 }, 2: { prev: 0, next: 4 } });
});
