import type { ReactNode } from 'react';

import { EmojiList } from './components/EmojiList';
import { StickerList } from './components/StickerList';
import type { StickerChoices, StickerLists } from './types';

export type TabRoute = {
  key: string;
  title: string;
  /** The cover of a pack. */
  picture?: string | null;
};

/** Stands for the recently used stickers in place of the id of a pack. */
const RECENT_TYPE_ID = 0;

/** The tabs in their order, and what each of them holds. */
export const getConfigRoute = ({
  stickerTypeList,
  stickerRecentList,
  onChooseSticker,
  onChooseEmoji,
}: StickerLists & StickerChoices) => {
  const routes: TabRoute[] = [];
  const scenes: Record<string, () => ReactNode> = {};
  const add = (route: TabRoute, drawScene: () => ReactNode) => {
    routes.push(route);
    scenes[route.key] = drawScene;
  };
  const drawPack = (stickerTypeId: number) => () => (
    <StickerList stickerTypeId={stickerTypeId} onChooseSticker={onChooseSticker} />
  );

  if (stickerRecentList.length > 0) add({ key: 'recent', title: 'recent' }, drawPack(RECENT_TYPE_ID));
  if (onChooseEmoji) add({ key: 'emoji', title: 'Emoji' }, () => <EmojiList onChooseEmoji={onChooseEmoji} />);
  for (const { id, name, picture } of stickerTypeList)
    add({ key: String(id), title: String(name ?? ''), picture }, drawPack(id));
  return { routes, scenes };
};
