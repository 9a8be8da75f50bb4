import { CardLocation } from '@/Components/CardLocation';
import { PlaceMarks } from '@/Components/PlaceMarks';
import { LOCATION_KEY_ID, type MAIN_LOCATION_TYPE } from '@/Config/places';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { LocationStoreSelectors } from '@/State/LocationStore';

type Props = { id: number; type: MAIN_LOCATION_TYPE };

export const CardLocationWrapper = withMemo(({ id, type }: Props) => {
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStoreById(id, type));
  return (
    <CardLocation item={place} imageAspectRatio={4 / 3}>
      <PlaceMarks place={{ ...place, [LOCATION_KEY_ID[type]]: id }} />
    </CardLocation>
  );
});
