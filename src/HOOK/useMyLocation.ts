import { MyLocationActions } from '@/State/MyLocation';
import { checkPermissionAndGetMyCoordinate } from '@/Utils/position';

import { useAppDispatch } from './useAppStore';
import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';
import { useMergingState } from './useMergingState';

type VisitedPlace = {
  id: number;
  locationType: string;
  /** Given nothing after success, else the failure: its message tells which dialog explains it. */
  callback?: (failure?: unknown) => void;
};

/** Marks a place as visited; the user has to be there. */
export const useMyLocation = () => {
  const dispatch = useAppDispatch();
  const [{ createMyLocationLoading }, setState] = useMergingState({ createMyLocationLoading: false });
  const data = useDataToRef({ isBusy: createMyLocationLoading });

  const myLocationHandlers = useHandlers({
    ON_CREATE_MY_LOCATION: async ({ id, locationType, callback }: VisitedPlace) => {
      if (data.current.isBusy) return;
      const finish = (failure?: unknown) => {
        setState({ createMyLocationLoading: false });
        callback?.(failure);
      };
      setState({ createMyLocationLoading: true });
      const position = await checkPermissionAndGetMyCoordinate({ needToCheckMockLocation: true }).then(
        (myCoordinate) => ({ myCoordinate }),
        (failure: unknown) => ({ failure }),
      );
      if ('failure' in position) {
        finish(position.failure);
        return;
      }
      const { myCoordinate } = position;
      dispatch(
        MyLocationActions.createMyLocationRequest({
          myCoordinate,
          targetPlaceId: id,
          targetType: locationType,
          callback: finish,
        }),
      );
    },
  });
  return { myLocationHandlers, createMyLocationLoading };
};
