import { createChance, pick } from '../../chance.ts';
import type { EmoticonType } from '../../generated.ts';
import { openAlbum } from '../../media/album.ts';
import { placeByName, placeIds } from '../../places/data.ts';
import type { World } from '../../world.ts';
import type { PostRow, Reactions } from '../data.ts';

const PERSON_COUNT = 150;
const KINDS: EmoticonType[] = [
  ...(['LIKE', 'LOVE', 'LIKE', 'LOVE', 'LIKE', 'HAHA', 'WOW', 'LOVE', 'LIKE'] as const),
  ...(['LOVE', 'WOW', 'LIKE', 'CRY', 'LIKE', 'WORRY', 'LOVE', 'HAHA', 'ANGRY'] as const),
];

/** "&{Chợ Hàn}" and "@{2}" become the markup of mentions. */
export function markUp(world: World, text: string) {
  const place = (name: string) => {
    const [[field, id] = []] = Object.entries(placeIds(placeByName(world, name)));
    return `&[${name}](${field}:${id})`;
  };
  return text
    .replace(/&\{([^}]+)\}/g, (_, name: string) => place(name))
    .replace(/@\{(\d+)\}/g, (_, id: string) => `@[${world.accounts.need(Number(id)).name}](userId:${id})`);
}

export type Draft = Pick<PostRow, 'creatorId' | 'createdAt'> &
  Partial<Omit<PostRow, 'id' | 'reactions' | 'mediaIds'>> & {
    id?: number;
    text: string;
    /** As an album takes them. */
    media?: string;
    /** The place that it is about. */
    place?: string;
    /** The province that it is about. */
    at?: string;
    reactionCount?: number;
  };

/** What turns drafts into posts, with pictures that do not repeat soon and some reactions. */
export function startWriting(world: World) {
  const takePictures = openAlbum(world);
  const chance = createChance(42);

  /** Reactions of as many accounts, which follow each other in the table. */
  function react(count: number): Reactions {
    const total = Math.max(PERSON_COUNT, count);
    const first = Math.floor(chance() * total);
    const idOf = (index: number) => ((first + index) % total) + 1;
    return new Map(
      Array.from({ length: count }, (_, index) => [
        idOf(index),
        pick(KINDS, Math.floor(chance() * KINDS.length)),
      ]),
    );
  }

  return ({ text, media = '', place: name, at, reactionCount, taggedUserIds = [], ...rest }: Draft) => {
    const place = name ? placeByName(world, name) : undefined;
    const region = world.regions.find((row) => row.name === at);
    return world.posts.add({
      postType: 'EXPERIENCE',
      accessType: 'PUBLIC',
      showOnProfile: true,
      isPublicCommunity: true,
      taggedUserIds,
      rawContent: markUp(world, text),
      mediaIds: takePictures(media),
      regionId: region?.id ?? place?.location.regionId,
      ...(place && placeIds(place)),
      // Few posts have many.
      reactions: react(reactionCount ?? Math.floor(2 + chance() ** 3 * 130)),
      ...rest,
    });
  };
}
