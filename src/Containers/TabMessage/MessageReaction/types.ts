import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import type { MessageRecord } from '@/State/Message';

/** The parameters of the route `MESSAGE_REACTION`. A choice without its callback is not offered. */
export type MessageReactionParams = {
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
