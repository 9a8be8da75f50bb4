import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { logEventAnalytics } from '@/Utils/analytics';

import type { ScreenProps } from '../screenProps';

/** `setToken` signs the user in. */
export type Props = ScreenProps<{ setToken?: () => void }>;

export function useSignUpSuccessLogic({ route }: Props) {
  const data = useDataToRef(route.params);
  const handlers = useHandlers({
    ON_START_USE_APP() {
      logEventAnalytics({ event: LOG_EVENT_ANALYTICS.SIGN_UP_SUCCESSFUL });
      if (data.current?.setToken) data.current.setToken();
      else navigate(ROUTE_NAME.LOGIN);
    },
  });
  return { handlers };
}
