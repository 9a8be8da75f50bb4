/*
 * Works out the title and press handler of one menu entry from the follow status in the props. An
 * accepted follow opens a question first, a request is withdrawn at once, and any other status,
 * undefined included, leads to following. Presses pass a shared busy flag on their way to the
 * store, and the callback of the action clears it and then either reports the error or hands the
 * new status up.
 */
import { useRef } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { FOLLOW_STATUS } from '@/Config/follow';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import type { TextKey } from '@/Locales';
import { FollowActions } from '@/State/Follow';
import { getCurrentUserId } from '@/Utils/currentUser';
import { tellFailure } from '@/Utils/tellFailure';

import type { ModalMoreProps } from './types';

/** The entry that follows the writer, or ends that. */
export const useFollowEntry = (props: ModalMoreProps) => {
  const dispatch = useAppDispatch();
  const data = useDataToRef(props);
  // A ref and not state, so that a second press sees it before the next render.
  const isBusy = useRef(false);
  const question = useOpening();

  /** One change at a time; the entry shows it when the service has answered. */
  const change = (send: (pair: { userId: number; followingId: number }) => void) => {
    const userId = getCurrentUserId();
    const followingId = data.current.dataPost.creator.id;
    // The flag is set only after this check: nothing but the callback clears it, so a press that
    // sends nothing must not set it.
    if (isBusy.current || !userId || !followingId) return;
    isBusy.current = true;
    send({ userId, followingId });
  };
  // Ending a follow passes no status, so success hands up undefined and the follow entry returns.
  const end = (error: unknown, status?: FOLLOW_STATUS) => {
    isBusy.current = false;
    if (error) tellFailure(error);
    else data.current.changeFollowStatus(status);
  };

  const { ON_FOLLOW, ON_UN_FOLLOW } = useHandlers({
    ON_FOLLOW: () =>
      change((pair) =>
        dispatch(
          FollowActions.followUser({ ...pair, callback: (error) => end(error, FOLLOW_STATUS.REQUESTED) }),
        ),
      ),
    ON_UN_FOLLOW: (followStatus: FOLLOW_STATUS) => () =>
      change((pair) =>
        dispatch(
          FollowActions.unFollowUser({
            ...pair,
            followStatus,
            callback(error) {
              end(error);
              if (!error) dispatch(FollowActions.removeFollowing({ ...pair, followStatus }));
            },
          }),
        ),
      ),
  });

  const entry = (title: TextKey, onPress: () => void) => ({
    title,
    onPress,
    question,
    ON_UN_FOLLOW: ON_UN_FOLLOW(FOLLOW_STATUS.ACCEPTED),
  });
  if (props.followStatus === FOLLOW_STATUS.ACCEPTED) return entry('common.followings', question.open);
  if (props.followStatus === FOLLOW_STATUS.REQUESTED)
    return entry('common.requested', ON_UN_FOLLOW(FOLLOW_STATUS.REQUESTED));
  return entry('profile.follow', ON_FOLLOW);
};
