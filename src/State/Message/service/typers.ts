import { EVENT_TYPING_TIMEOUT } from '@/Config/chat';
import { getCurrentUserId } from '@/Utils/currentUser';
import { withoutDirectionMarks } from '@/Utils/directionMarks';
import { getThumbnailAvatarURL } from '@/Utils/mediaSource';
import { GlobalDispatch } from '@/Utils/storeHandle';

import { MessageActions, type TypingUser } from '../actions';

/** Others who are writing, each until they stop or are not heard of any more. */
const timers = new Map<string, ReturnType<typeof setTimeout>>();

const isOther = (user?: TypingUser | null): user is TypingUser =>
  !!user?.id && user.id !== getCurrentUserId();

const setTimer = (user: TypingUser, conversationCode: string, run?: () => void) => {
  const key = `${user.id} ${conversationCode}`;
  clearTimeout(timers.get(key));
  if (run) timers.set(key, setTimeout(run, EVENT_TYPING_TIMEOUT));
  else timers.delete(key);
};

export const onStopTyping = (user: TypingUser | null | undefined, conversationCode: string) => {
  if (!isOther(user)) return;
  setTimer(user, conversationCode);
  GlobalDispatch(MessageActions.onSomeoneStopTypingFromSocket({ conversationCode, user }));
};

export const onStartTyping = (user: TypingUser | null | undefined, conversationCode: string) => {
  if (!isOther(user)) return;
  setTimer(user, conversationCode, () => onStopTyping(user, conversationCode));
  const typer = { ...withoutDirectionMarks(user), avatarURL: getThumbnailAvatarURL(user.id) };
  GlobalDispatch(MessageActions.onSomeoneStartTypingFromSocket({ conversationCode, user: typer }));
};

export const forgetTypers = () => {
  for (const timer of timers.values()) clearTimeout(timer);
  timers.clear();
};
