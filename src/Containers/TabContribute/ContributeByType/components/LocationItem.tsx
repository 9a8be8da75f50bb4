import { CardLocation } from '@/Components/CardLocation';
import { LockCover } from '@/Components/LockCover';
import { MoreButton } from '@/Components/MoreButton';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { LocationStoreSelectors } from '@/State/LocationStore';

import { SELECTED_DATA_TYPE, type Selection } from '../selection';
import { StatusLines } from './StatusLines';

type Props = {
  item: { id: number; indexAnimation?: number };
  type: MAIN_LOCATION_TYPE;
  onMore: (selection: Selection) => void;
};

export const LocationItem = withMemo(({ item, type, onMore }: Props) => {
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStoreById(item.id, type));
  if (!place) return null;
  const { blocked } = place;
  return (
    <CardLocation
      item={place}
      indexAnimation={item.indexAnimation}
      disabled={blocked}
      OverlayImageComponent={blocked ? LockCover : undefined}
      onPress={() => push(ROUTE_NAME.LOCATION_DETAIL, { data: place, showDataRequestedEdit: true })}
    >
      <StatusLines
        statuses={[place.verifyStatus, place.isLocationRequest && LOCATION_VERIFY_STATUS.EDIT_REQUESTED]}
        blocked={blocked}
      />
      <MoreButton
        onPress={() => onMore({ selectedDataType: SELECTED_DATA_TYPE.LOCATION, selectedData: place })}
      />
    </CardLocation>
  );
});
