import type { REGION_CATEGORY_ID } from './sections';

/** Where the sections stand on the page. */
export type Places = Partial<Record<REGION_CATEGORY_ID, { y: number; height: number }>>;
type Window = { y: number; height: number; contentHeight: number };

const EDGE = 2;

/** The section that is being looked at: the one in the middle, but at either end of the page the outermost. */
export const findSeen = (places: Places, { y, height, contentHeight }: Window) => {
  const ids = (Object.keys(places) as REGION_CATEGORY_ID[])
    .filter((id) => places[id]!.height > 0)
    .sort((a, b) => places[a]!.y - places[b]!.y);
  if (y <= EDGE) return ids[0];
  if (y + height >= contentHeight - EDGE) return ids.at(-1);
  return ids.findLast((id) => places[id]!.y <= y + height / 2);
};

/** How far to scroll to have a section in the middle; of a taller one the beginning is shown. */
export const getOffset = (place: { y: number; height: number }, height: number) =>
  Math.max(0, place.y - Math.max(0, (height - place.height) / 2));
