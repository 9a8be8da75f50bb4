import type { ServerPost } from '@/Services/documents';

/** For tests: a post as the server sends it, with as little as it may hold. */
export const serverPost = (id: number, fields: object = {}) =>
  ({
    id,
    createdAt: `2026-05-01T10:00:${String(id % 60).padStart(2, '0')}Z`,
    postType: 'EXPERIENCE',
    accessType: 'PUBLIC',
    rawContent: `Post ${id}`,
    mediaContents: [],
    tagPost: [],
    totalLike: 0,
    totalComment: 0,
    totalShare: 0,
    statisticReaction: ['LIKE', 'LOVE', 'WOW'].map((emoticonType) => ({ emoticonType, count: 0 })),
    likes: [],
    ...fields,
  }) as unknown as ServerPost;
