import { t } from '@/Locales';
import type { PostRecord } from '@/State/Post';
import { getThumbnailAvatarURL } from '@/Utils/mediaSource';
import { trimText } from '@/Utils/textFormat';
import { formatMentionContent } from '@/Utils/textPatterns';

type Shown = PostRecord | NonNullable<PostRecord['sourcePost']>;

/** The picture that stands for a post: its own, that of its plan, or its writer's. */
export const getPostThumbnail = (post?: Shown | null) => {
  const [first] = post?.mediaContents ?? [];
  if (first?.urlBackground)
    return { imageUrl: first.urlBackground, isVideo: /video/i.test(first.resourceType || '') };
  const { id, avatar } = post?.creator ?? {};
  const imageUrl = post?.plan?.image?.urlBackground || avatar || (id && getThumbnailAvatarURL(id));
  return { imageUrl: imageUrl || undefined, isVideo: false };
};

export const getPostText = (post?: Shown | null) =>
  trimText({ text: formatMentionContent(post?.content || post?.plan?.name) });

/** How much there is on a shared map: number and unit. */
export const getMapCounts = (post?: Shown | null): [number, string][] => {
  const { all = 0, countCountry = 0 } = post?.metadata.myLocationCounter ?? {};
  const counts: [number, string][] = [
    [all, t(all > 1 ? 'common.locations' : 'common.location')],
    [countCountry, t(countCountry > 1 ? 'common.countries' : 'common.country')],
  ];
  return counts.filter(([count]) => count).map(([count, unit]) => [count, unit.toLowerCase()]);
};
