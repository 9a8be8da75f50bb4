import { ACCESS_TYPE, POST_TYPE, RESOURCE_TYPE } from '@/Config/posts';

import type { PostRecord } from './formatters';

type Shown = PostRecord | NonNullable<PostRecord['sourcePost']>;

/** What the small card of a post draws: a picture, or the text on its background. */
const getDisplayPicture = (post?: Shown) => {
  if (post?.postType === POST_TYPE.SHARE_PLAN) {
    if (post.plan?.accessType !== ACCESS_TYPE.PUBLIC) return { picture: '', pictureBlur: '', content: '' };
    const image = post.plan.image ?? post.firstMediaContent;
    const picture = image?.urlBackground;
    return {
      picture,
      pictureBlur: image?.urlBlur,
      type: image?.resourceType,
      content: picture ? '' : post.content,
    };
  }
  const media = post?.mediaContents[0];
  if (!media) {
    const { url, color } = post?.backgroundPost ?? {};
    return {
      picture: url ?? '',
      pictureBlur: url ?? '',
      colorText: color,
      content: post?.content,
      type: RESOURCE_TYPE.IMAGE,
    };
  }
  return {
    picture: media.urlBackground ?? '',
    pictureBlur: media.urlBlur ?? '',
    content: '',
    colorText: '',
    type: media.resourceType,
  };
};

/** A post as the grid of a profile draws it; a share shows the post that it shares. */
export const formatPostProfile = (post?: PostRecord | null) => {
  const shown: Shown | undefined =
    (post?.postType === POST_TYPE.SHARED ? post.sourcePost : post) ?? undefined;
  const { all, countCountry } = post?.metadata.myLocationCounter ?? {};
  return {
    id: post?.id,
    content: post?.content,
    postType: post?.postType,
    mediaContents: post?.mediaContents,
    createdAt: post?.createdAt,
    sourcePost: post?.sourcePost,
    plan: post?.plan,
    blocked: post?.blocked,
    myLocationCounter: { all, countCountry },
    backgroundPost: shown?.backgroundPost,
    displayPicture: getDisplayPicture(shown),
  };
};
export type ProfilePostCard = ReturnType<typeof formatPostProfile>;
