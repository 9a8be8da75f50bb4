import { BookmarkButton } from '@/Components/BookmarkButton';
import { CardLocation } from '@/Components/CardLocation';
import { VisitedButton } from '@/Components/VisitedButton';
import { LOCATION_KEY_ID, type MAIN_LOCATION_TYPE } from '@/Config/places';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { LocationStoreSelectors } from '@/State/LocationStore';

type Props = { id: number; type: MAIN_LOCATION_TYPE };

export const CardLocationWrapper = withMemo(({ id, type }: Props) => {
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStoreById(id, type));
  const ids = { [LOCATION_KEY_ID[type]]: id };
  return (
    <CardLocation item={place} imageAspectRatio={4 / 3}>
      <VisitedButton {...ids} isActive={place?.isVisited} />
      <BookmarkButton {...ids} isActive={place?.isSaved} />
    </CardLocation>
  );
});
