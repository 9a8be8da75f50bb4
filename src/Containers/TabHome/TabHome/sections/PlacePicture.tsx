import type { ComponentProps } from 'react';

import { PictureCard } from '@/Components/PictureCard';
import { PlaceMarks } from '@/Components/PlaceMarks';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { PlaceIds } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';

type Props = Pick<ComponentProps<typeof PictureCard>, 'aspectRatio' | 'entering'> & {
  item: PlaceIds;
  isDescribed?: boolean;
  /** Called after the place has been opened. */
  onOpen?: () => void;
};

/** A place in a section, with what the user can mark it with. */
export const PlacePicture = withMemo(({ item, aspectRatio, entering, isDescribed, onOpen }: Props) => {
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStore(item));
  const open = () => {
    push(ROUTE_NAME.LOCATION_DETAIL, { data: item });
    onOpen?.();
  };
  return (
    <PictureCard
      item={place}
      line={isDescribed ? place.description : undefined}
      aspectRatio={aspectRatio}
      entering={entering}
      onPress={open}
    >
      <PlaceMarks place={{ ...place, ...item }} />
    </PictureCard>
  );
});
