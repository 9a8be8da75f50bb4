/*
 * Decides where a new user goes from the success screen. "Start" logs the event and then calls the
 * setToken handed over in the route params, or opens the login screen when there is none.
 */
import { useEffect } from 'react';

import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { navigate, ROUTE_NAME, type ScreenOf } from '@/Navigation/service';
import { endLateSession } from '@/Services/owedLogout';
import { logEventAnalytics } from '@/Utils/analytics';

export type Props = ScreenOf<'SIGN_UP_SUCCESS'>;

export function useSignUpSuccessLogic({ route }: Props) {
  const data = useDataToRef(route.params);
  const handlers = useHandlers({
    ON_START_USE_APP() {
      logEventAnalytics({ event: LOG_EVENT_ANALYTICS.SIGN_UP_SUCCESSFUL });
      if (data.current?.setToken) data.current.setToken();
      else navigate(ROUTE_NAME.LOGIN);
    },
  });
  // Who goes back instead of pressing "Start" is taken for signed in by the service.
  useEffect(() => () => endLateSession({ ok: true }), []);
  return { handlers };
}
