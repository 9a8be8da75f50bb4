/*
 * Supplies the welcome screen with its handlers and with the flag for the lock notice. The
 * handlers navigate, change the language or flip that flag. The view passes
 * ON_SHOW_PERMANENT_LOCK_MODAL on to useLoginSocial, so a social sign-in can raise the notice.
 */
import { useEffect } from 'react';

import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import type { LANGUAGE } from '@/Config/language';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { goBack, navigate, ROUTE_NAME } from '@/Navigation/service';
import { logEventAnalytics } from '@/Utils/analytics';

import type { Props } from '.';
import { authenticationScreens } from '../screens';

export function useWelcomeLogic(props: Props) {
  const [state, setState] = useMergingState({ showPermanentLockModal: false });
  const data = useDataToRef(props);

  // Starts loading the two likely next screens once, on mount, so that they can open sooner.
  // Nothing waits for the result, which void makes plain.
  useEffect(() => {
    void authenticationScreens.LOGIN.preload();
    void authenticationScreens.SIGN_UP.preload();
  }, []);

  const handlers = useHandlers({
    // changeLanguage is read from the ref at the time of the call, so the handler uses the current
    // prop.
    ON_CHANGE_LANGUAGE: (language: LANGUAGE) => void data.current.changeLanguage(language),
    ON_POLICY: () => navigate(ROUTE_NAME.POLICY),
    ON_NAVIGATE_TO_SIGN_UP() {
      logEventAnalytics({ event: LOG_EVENT_ANALYTICS.SIGN_UP });
      navigate(ROUTE_NAME.SIGN_UP);
    },
    ON_GO_BACK: () => goBack(),
    ON_GO_TO_LOGIN: () => navigate(ROUTE_NAME.LOGIN),
    ON_SHOW_PERMANENT_LOCK_MODAL: () => setState({ showPermanentLockModal: true }),
    ON_HIDE_PERMANENT_LOCK_MODAL: () => setState({ showPermanentLockModal: false }),
  });

  return { state, handlers };
}
