import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { logEventAnalytics } from '@/Utils/analytics';

import { openLogin } from '../openLogin';
import type { ScreenProps } from '../screenProps';

/** `setToken` signs the user in. */
export type Props = ScreenProps<{ setToken?: () => void }>;

export function useSignUpSuccessLogic({ route }: Props) {
  const data = useDataToRef(route.params);
  const handlers = useHandlers({
    ON_START_USE_APP() {
      logEventAnalytics({ event: LOG_EVENT_ANALYTICS.SIGN_UP_SUCCESSFUL });
      const signIn = data.current?.setToken ?? openLogin;
      signIn();
    },
  });
  return { handlers };
}
