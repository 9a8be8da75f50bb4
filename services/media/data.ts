import type { ResourceType } from '../generated.ts';
import { Refusal } from '../refusal.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

type MediaRow = {
  id: number;
  file: string;
  type: ResourceType;
  width: number;
  height: number;
  color: string;
  /** The picture that stands for a video. */
  still?: string;
  /** Who uploaded it; nobody for a sample. */
  userId?: number;
  /** What its sender has chosen in a chat: "HD" or "ORIGINAL". */
  quality?: string;
};

export const mediaTables = () => ({ media: new Table<MediaRow>() });

/** The photograph of what each clip shows. */
export const STILLS: Record<string, string | undefined> = {
  'clip-1.mp4': 'bay-dusk.jpg',
  'clip-2.mp4': 'beach-dusk.jpg',
  'clip-3.mp4': 'skyline-night.jpg',
};

export function seedMedia(world: World) {
  for (const { file, width, height, color } of world.samples) {
    world.media.add({
      file,
      type: file.endsWith('.mp4') ? 'VIDEO' : 'IMAGE',
      width,
      height,
      color,
      still: STILLS[file],
    });
  }
}

/** The media id of a drawn sample, such as "bay-dawn". */
export function sampleId(world: World, name: string) {
  const index = world.samples.findIndex((sample) => sample.name === name);
  if (index < 0) throw new Error(`There is no sample "${name}".`);
  return index + 1;
}

/** A media record as the app gets it, from uploads and from GraphQL alike. */
export function showMedia(world: World, row: MediaRow | undefined) {
  if (!row) return null;
  const store = `${world.address}/media-store`;
  const still = row.still ?? row.file;
  return {
    id: row.id,
    url: `${store}/${row.file}`,
    urlBlur: `${store}/tiny/${still}`,
    urlTiny: `${store}/small/${still}`,
    urlOptimize: `${store}/${row.type === 'VIDEO' ? row.file : still}`,
    urlBackground: `${store}/${still}`,
    resourceType: row.type,
    metadata: JSON.stringify({ width: row.width, height: row.height, color: row.color }),
    mediaQuality: row.quality,
  };
}

export const showMediaById = (world: World, id: number | undefined) => showMedia(world, world.media.get(id));

export const showMediaList = (world: World, ids: number[]) =>
  ids.flatMap((id) => showMediaById(world, id) ?? []);

/** Refuses a picture that somebody else uploaded. */
export function needOwnMedia(world: World, id: number, userId: number) {
  if (world.media.need(id).userId !== userId) throw new Refusal('PERMISSION_DENIED');
}
