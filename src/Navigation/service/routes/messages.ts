import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import type { ModalShareProps } from '@/Components/ModalShare/types';
import type { MessageRecord } from '@/State/Message';

import { page, task } from './kinds';

type InConversation = { conversationCode: string };
const conversation = ({ conversationCode }: InConversation) => conversationCode;

/** A choice without its callback is not offered. */
type MessageReactionParams = {
  message: MessageRecord;
  /** Draws the pressed message again. */
  renderContent: () => ReactNode;
  /** The reaction that the user has given already. */
  reactedEmoticonId?: string;
  /** Where the pressed message stands on the screen; its top is a value that may change meanwhile. */
  contentPosition: {
    x: number;
    width: number;
    height: number;
    sharedSelectedContentY: SharedValue<number>;
  };
  /** Looks where the message stands by now. */
  measureAgain: () => void;
  /** In a phone's browser the release of the finger that opened the menu also counts as a press on it. */
  isJustReleased: () => boolean;
  /** 1 while the copy is shown; the row brings it there and hides its own content meanwhile. */
  sharedVisible: SharedValue<number>;
  /** Without a kind the reaction is taken back. */
  onSelectReaction?: (emoticonId?: string) => void;
  onSelectReplyMessage?: () => void;
  onCopy?: () => void;
  onDeleteMessage?: () => void;
};

export const messageRoutes = {
  MESSAGE_DETAIL: page<InConversation>(conversation),
  MESSAGE_MENU: page<InConversation>(conversation),
  MESSAGE_MEDIA: page<InConversation>(conversation),
  VIEW_MEMBER: page<InConversation>(conversation),
  MESSAGE_READERS_MODAL: page<{ messageId: string }>(({ messageId }) => messageId),
  MESSAGE_REACTION_STATISTIC: page<{ message: MessageRecord }>(({ message }) => message.id),
  MESSAGE_REACTION: page<MessageReactionParams>(({ message }) => message.id),

  MESSAGE_FORWARD: task<{ message?: MessageRecord; post?: ModalShareProps['dataPost'] }>(),
  NEW_PAIR_MESSAGE: task(),
  NEW_GROUP_MESSAGE: task<{
    /** Chosen already. */
    targetUser?: { id: number; name?: string | null; avatarUrl?: string | null };
  }>(),
  ADD_MEMBER: task<InConversation>(),
  CHOOSE_NEW_MESSAGE_ADMIN: task<
    InConversation & {
      /** Goes on with what only somebody who leads no group can do. */
      finishedChangeGroupAdminCallback?: () => void;
    }
  >(),
};
