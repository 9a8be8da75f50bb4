import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { noteScreen, push, ROUTE_NAME } from '@/Navigation/service';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

export const useUserCardLogic = (props: Props) => {
  const data = useDataToRef(props);
  const [state, setState] = useMergingState({ isOpeningChat: false });
  const handlers = useHandlers({
    ON_PRESS: () => push(ROUTE_NAME.OTHER_PROFILE, { userId: data.current.user.id }),
    ON_INBOX() {
      const isStillHere = noteScreen();
      setState({ isOpeningChat: true });
      data.current.createConversation({
        targetUserIds: [data.current.user.id],
        callback(error, conversationCode) {
          setState({ isOpeningChat: false });
          if (error) tellFailure(error);
          else if (conversationCode && isStillHere()) push(ROUTE_NAME.MESSAGE_DETAIL, { conversationCode });
        },
      });
    },
  });
  return { state, handlers };
};
