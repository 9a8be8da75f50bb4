import { useRef } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { noteScreen } from '@/Navigation/service';
import { endLateSession } from '@/Services/owedLogout';
import { AuthServiceApi, type SignInAnswer } from '@/Services/rest/authentication';
import { tellFailure } from '@/Utils/tellFailure';

/** The notices over the form. `enter` signs the user in. */
export function useLoginNotices(enter: (answer: SignInAnswer) => void) {
  const [state, setState] = useMergingState({
    showModalNoPasswordWithSocialAccount: false,
    isAccountDeleting: false,
    isUnlocking: false,
    showPermanentLockModal: false,
  });
  /** The answer for an account that is about to be deleted, while the user is asked about that. */
  const pendingAnswer = useRef<SignInAnswer>(undefined);
  const data = useDataToRef({ ...state, enter });

  const handlers = useHandlers({
    ON_SHOW_NO_PASSWORD: () => setState({ showModalNoPasswordWithSocialAccount: true }),
    ON_HIDE_NO_PASSWORD: () => setState({ showModalNoPasswordWithSocialAccount: false }),

    SHOW_ACCOUNT_DELETED(answer: SignInAnswer) {
      pendingAnswer.current = answer;
      setState({ isAccountDeleting: true });
    },
    HIDE_ACCOUNT_DELETED() {
      setState({ isAccountDeleting: false });
      if (!data.current.isUnlocking) endLateSession({ ok: true });
    },
    /** Calls the deletion off. The notice stays until the sign-in takes the whole screen away. */
    async OPEN_ACCOUNT_DELETE() {
      const answer = pendingAnswer.current;
      if (!answer || data.current.isUnlocking) return;
      const isStillHere = noteScreen();
      setState({ isUnlocking: true });
      const reply = await AuthServiceApi.unlockAccount(answer.accessToken);
      setState({ isUnlocking: false });
      if (!isStillHere()) return endLateSession({ ok: true });
      if (reply.ok) return data.current.enter(answer);
      tellFailure(reply);
    },

    ON_SHOW_PERMANENT_LOCK_MODAL: () => setState({ showPermanentLockModal: true }),
    ON_HIDE_PERMANENT_LOCK_MODAL: () => setState({ showPermanentLockModal: false }),
  });
  return { notices: state, noticeHandlers: handlers };
}
