/*
 * Puts the visited and the bookmark button side by side in a fragment, so the parent lays them
 * out. Both get the same ids, and each its own flag.
 */
import { BookmarkButton } from '@/Components/BookmarkButton';
import { VisitedButton } from '@/Components/VisitedButton';
import { LOCATION_ID_KEY_LIST } from '@/Config/places';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { PlaceIds } from '@/State/Location';

type Props = { place: PlaceIds & { isSaved?: boolean; isVisited?: boolean } };

/** Over the picture of a place: save it, and mark it as visited. */
export const PlaceMarks = withMemo(({ place }: Props) => {
  // Picks the id keys alone, so the flags do not reach the buttons under their own names. An id
  // the place lacks goes on as undefined.
  const ids = Object.fromEntries(LOCATION_ID_KEY_LIST.map((key) => [key, place[key]]));
  return (
    <>
      <VisitedButton {...ids} isActive={place.isVisited} />
      <BookmarkButton {...ids} isActive={place.isSaved} />
    </>
  );
});
