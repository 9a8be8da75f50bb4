import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import { MyLocationActions } from '@/State/MyLocation';
import { checkPermissionAndGetMyCoordinate } from '@/Utils/position';

import { useAppDispatch } from './useAppStore';
import { useHandlers } from './useHandlers';
import { useOncePerTarget } from './useOncePerTarget';

type VisitedPlace = {
  id: number;
  locationType: MAIN_LOCATION_TYPE;
  /** Given nothing after success, else the failure: its message tells which dialog explains it. */
  callback?: (failure?: unknown) => void;
};

/** Marks a place as visited; the user has to be there. */
export const useMyLocation = () => {
  const dispatch = useAppDispatch();
  const { isBusy, run } = useOncePerTarget();

  const myLocationHandlers = useHandlers({
    ON_CREATE_MY_LOCATION: ({ id, locationType, callback }: VisitedPlace) =>
      run([locationType, id], callback, (end) => {
        const place = { targetPlaceId: id, targetType: locationType };
        checkPermissionAndGetMyCoordinate({ needToCheckMockLocation: true, mustBeExact: true }).then(
          (myCoordinate) =>
            dispatch(MyLocationActions.createMyLocationRequest({ ...place, myCoordinate, callback: end })),
          end,
        );
      }),
  });
  return { myLocationHandlers, createMyLocationLoading: isBusy };
};
