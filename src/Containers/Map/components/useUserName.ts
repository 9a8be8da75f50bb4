import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { ProfileActions, ProfileSelectors } from '@/State/Profile';

/** Who a map belongs to. A post has only told the id: then the name follows. */
export const useUserName = (id?: number | null) => {
  const dispatch = useAppDispatch();
  const name = useAppSelector(ProfileSelectors.selectUserNameById(id ?? 0));
  const isMissing = !!id && !name;
  useEffect(() => {
    if (isMissing) dispatch(ProfileActions.getProfileRequest({ id }));
  }, [dispatch, id, isMissing]);
  return name;
};
