import { RESOURCE_TYPE } from '@/Config/posts';

type Search<Default> = {
  /** The place of the video that plays. */
  indexFrom?: number | null;
  returnDefaultIndex: Default;
  posts?: readonly { resourceType?: string | null }[] | null;
};

/** Where the next video stands, to be loaded ahead; nothing when none follows. */
export const getNextVideoPostIndex = <Default>({ indexFrom, returnDefaultIndex, posts }: Search<Default>) => {
  if (typeof indexFrom !== 'number' || !Array.isArray(posts)) return returnDefaultIndex;
  const place = posts.findIndex(
    (post, index) => index > indexFrom && post?.resourceType === RESOURCE_TYPE.VIDEO,
  );
  return place < 0 ? undefined : place;
};
