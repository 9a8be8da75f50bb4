import type { Resolvers } from '../generated.ts';
import { page } from '../list.ts';
import { showMediaById } from '../media/data.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

type StickerTypeRow = { id: number; name: string; coverId?: number };
type StickerRow = { id: number; stickerTypeId: number; mediaId: number };

export const stickerTables = () => ({
  stickerTypes: new Table<StickerTypeRow>(),
  stickers: new Table<StickerRow>(),
});

/** The packs and the drawn samples in them; the last one is still waiting for its stickers. */
const PACKS = [
  { name: 'Heo con', holds: /^sticker-pig-/ },
  { name: 'Du lịch', holds: /^sticker-travel-/ },
  { name: 'Ăn là ghiền', holds: /^(sticker-travel-(7|8)|sticker-pig-6)$/ },
  { name: 'Sắp ra mắt', holds: /^$/ },
];

function seed(world: World) {
  for (const { name, holds } of PACKS) {
    const mediaIds = world.samples.flatMap((sample, index) => (holds.test(sample.name) ? [index + 1] : []));
    const { id } = world.stickerTypes.add({ name, coverId: mediaIds[0] });
    for (const mediaId of mediaIds) world.stickers.add({ stickerTypeId: id, mediaId });
  }
}

/** A sticker as comments and messages show it. */
export function showSticker(world: World, id: number | undefined) {
  const row = world.stickers.get(id);
  const picture = showMediaById(world, row?.mediaId);
  return row && picture ? { ...picture, id: row.id } : null;
}

const resolvers: Resolvers = {
  Query: {
    getStickerTypes(_, { filter }, { world }) {
      const { count, data } = page(world.stickerTypes.all(), filter ?? {});
      const show = ({ id, name, coverId }: StickerTypeRow) => ({
        id,
        name,
        cover: showMediaById(world, coverId),
      });
      return { count, data: data.map(show) };
    },
    getStickers(_, { filter }, { world }) {
      const type = filter?.where?.stickerTypeId;
      const found = world.stickers.where(({ stickerTypeId }) => type == null || stickerTypeId === type);
      const { count, data } = page(found, filter ?? {});
      return { count, data: data.flatMap(({ id }) => showSticker(world, id) ?? []) };
    },
  },
};

export const stickers = { seed, resolvers: [resolvers] };
