import { useState } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { FOLLOW_STATUS } from '@/Config/follow';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { RequireLoginService } from '@/Navigation/service';
import { FollowActions } from '@/State/Follow';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showErrorMessage, showSuccessMessage } from '@/Utils/flashMessage';
import { QuietFailure, tellFailure } from '@/Utils/tellFailure';

type Options = { userId: number; isProfileOwnerList: boolean; followStatus?: FOLLOW_STATUS };

export const useButtonFollowLogic = (options: Options) => {
  const dispatch = useAppDispatch();
  const question = useOpening();
  /** Whom the user is ceasing to follow: a list may give this button somebody else meanwhile. */
  const [leaving, setLeaving] = useState<number>();
  const data = useDataToRef(options);
  const getPair = () => ({ followingId: data.current.userId, userId: getCurrentUserId() ?? 0 });

  const handlers = useHandlers({
    ON_PRESS_BUTTON: RequireLoginService.handle<void>(() => {
      const { followStatus } = data.current;
      if (followStatus === FOLLOW_STATUS.NONE) handlers.follow();
      if (followStatus === FOLLOW_STATUS.REQUESTED) handlers.unFollow(followStatus);
      if (followStatus === FOLLOW_STATUS.ACCEPTED) question.open();
    }),
    ON_UN_FOLLOW: () => handlers.unFollow(FOLLOW_STATUS.ACCEPTED),

    /** The store shows the new relation at once, and takes it back when it is refused. */
    follow() {
      const pair = getPair();
      const { isProfileOwnerList } = data.current;
      dispatch(
        FollowActions.followUser({
          ...pair,
          callback(error) {
            if (error) tellFailure(error);
            else if (isProfileOwnerList) dispatch(FollowActions.removeSuggestFollow(pair));
          },
        }),
      );
    },
    unFollow(followStatus: FOLLOW_STATUS) {
      const pair = getPair();
      setLeaving(pair.followingId);
      dispatch(
        FollowActions.unFollowUser({
          ...pair,
          followStatus,
          callback(error) {
            setLeaving(undefined);
            if (error instanceof QuietFailure) return;
            if (error) {
              showErrorMessage({ message: t('profile.follow.unfollow.failed') });
              return;
            }
            if (followStatus === FOLLOW_STATUS.ACCEPTED)
              showSuccessMessage({ message: t('profile.follow.unfollow.successful') });
            dispatch(FollowActions.removeFollowing({ ...pair, followStatus }));
          },
        }),
      );
    },
  });

  return { handlers, question, loading: leaving === options.userId };
};
