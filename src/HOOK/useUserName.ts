import { useEffect } from 'react';

import { ProfileActions, ProfileSelectors } from '@/State/Profile';

import { useAppDispatch, useAppSelector } from './useAppStore';

/** Whose map or list it is. A post or a notice has only told the id: then the name follows. */
export const useUserName = (id?: number | null) => {
  const dispatch = useAppDispatch();
  const name = useAppSelector(ProfileSelectors.selectUserNameById(id ?? 0));
  const isMissing = !!id && !name;
  useEffect(() => {
    if (isMissing) dispatch(ProfileActions.getProfileRequest({ id }));
  }, [dispatch, id, isMissing]);
  return name;
};
