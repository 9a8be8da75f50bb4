import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useRecord } from '@/HOOK/useRecord';
import { ProfileActions, ProfileSelectors } from '@/State/Profile';

/** A user's profile, asked for anew at each opening. */
export const useProfileRecord = (userId: number) => {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(ProfileSelectors.selectUserById(userId));
  const load = useRecord(userId, (callback) =>
    userId ? dispatch(ProfileActions.getProfileRequest({ id: userId, callback })) : callback(),
  );
  // Lists of people tell only some of it.
  return { profile, load, isLoaded: profile?.totalPost !== undefined };
};
