/*
 * Turns a found user into two actions, opening the profile and opening a chat, and passes on the
 * chat hook's progress flag.
 */
import { useOpenChat } from '@/HOOK/useOpenChat';
import { push, ROUTE_NAME } from '@/Navigation/service';

import type { Props } from '.';

export const useUserCardLogic = ({ user }: Props) => {
  const { isOpeningChat, openChat } = useOpenChat(user.id);
  const ON_PRESS = () => push(ROUTE_NAME.OTHER_PROFILE, { userId: user.id, isGoBack: true });
  return { state: { isOpeningChat }, handlers: { ON_PRESS, ON_INBOX: openChat } };
};
