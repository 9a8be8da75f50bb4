import { useEffect, useState } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { lifecycle } from '@/Device/lifecycle';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { checkPermissionAndGetMyCoordinate, type MyCoordinate } from '@/Utils/position';

export const useAroundDestinationLogic = () => {
  const [myCoordinate, setMyCoordinate] = useState<MyCoordinate | null>(null);
  const [isLocating, setLocating] = useState(true);
  const question = useOpening();

  useEffect(() => {
    let newest = 0;
    const locate = async (onlyGetPermission: boolean) => {
      const turn = ++newest;
      setLocating(true);
      const options = { enableHighAccuracy: false };
      const request = { onlyGetPermission, shouldThrowError: false, options };
      const found = await checkPermissionAndGetMyCoordinate(request);
      if (turn !== newest) return;
      setMyCoordinate(found ?? null);
      setLocating(false);
    };
    void locate(false);

    // The user may have allowed it in the phone's settings. The system's question, too, takes the app away for
    // a moment: who has just said no isn't asked again.
    let former = lifecycle.state();
    const stop = lifecycle.onState((state) => {
      if (state === 'active' && former !== 'active') void locate(true);
      former = state;
    });
    return () => {
      newest = 0;
      stop();
    };
  }, []);

  const ON_SEE_MORE = () => {
    if (!myCoordinate) return;
    const { latitude, longitude } = myCoordinate;
    push(ROUTE_NAME.LOCATION_AROUND_LIST, { coordinates: { latitude, longitude } });
  };
  return { myCoordinate, isLocating, question, handlers: { ON_SEE_MORE } };
};
