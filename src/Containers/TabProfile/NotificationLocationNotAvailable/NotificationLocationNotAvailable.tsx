import { LocationInformation } from '@/Components/LocationInformation';
import { RecordPlace } from '@/Components/RecordPlace';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ScreenOf } from '@/Navigation/service';
import { getPlaceKey, LocationActions } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';

import { AdminNotice } from '../components/AdminNotice';

type Props = ScreenOf<'NOTIFICATION_LOCATION_NOT_AVAILABLE'>;

/** A place that the user has made was locked. */
export const NotificationLocationNotAvailable = withMemo(({ route }: Props) => {
  const dispatch = useAppDispatch();
  const { content, createdAt, ...ids } = route.params ?? {};
  const { id, keyId, locationType } = getPlaceKey(ids);
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStore({ [keyId]: id }));
  const load = useRecord(`${locationType} ${id}`, (callback) =>
    dispatch(LocationActions.getLocationByIdWithTypeRequest({ [keyId]: id, callback })),
  );
  return (
    <AdminNotice content={content} date={createdAt}>
      {place?.name ? <LocationInformation data={place} showAction={false} /> : <RecordPlace load={load} />}
    </AdminNotice>
  );
});
