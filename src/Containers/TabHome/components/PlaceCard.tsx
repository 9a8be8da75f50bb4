import { CardLocation } from '@/Components/CardLocation';
import { PlaceMarks } from '@/Components/PlaceMarks';
import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { LocationListEntry } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { logEventAnalytics } from '@/Utils/analytics';

import { DistanceTag } from './DistanceTag';

type Props = {
  item: LocationListEntry;
  /** Its position, in the lists whose places are counted by it when they are opened. */
  index?: number;
  imageAspectRatio?: number;
};

/** A place in a grid, with what the user can mark it with. */
export const PlaceCard = withMemo(({ item, index, imageAspectRatio = 0.8 }: Props) => {
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStore(item));
  return (
    <CardLocation
      item={place}
      indexAnimation={item.indexAnimation}
      imageAspectRatio={imageAspectRatio}
      callbackPress={() => {
        if (index !== undefined) logEventAnalytics({ event: `${LOG_EVENT_ANALYTICS.NEARBY_}${index + 1}` });
      }}
    >
      <PlaceMarks place={place} />
      <DistanceTag distance={item.distance} />
    </CardLocation>
  );
});
