import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState, type RefObject } from 'react';

import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { formatBackupText, type MessageRecord } from '@/State/Message';
import { getCurrentUserId } from '@/Utils/currentUser';

import type { MessageInputViewProps } from '.';
import type { EntryRowHandle } from './components/EntryRow';

type Options = Pick<
  MessageInputViewProps,
  'conversationCode' | 'backupMessageInput' | 'backupInputRequest'
> & {
  text: RefObject<string>;
  replyMessage?: MessageRecord;
  entryRef: RefObject<EntryRowHandle | null>;
  /** The app goes into the background, where no timer runs. */
  onPause: () => void;
};

/**
 * Keeps what is being written when the screen is covered or left and when the app is; and gives the text field its
 * focus back when the screen returns.
 */
export const useDraft = (options: Options) => {
  const data = useDataToRef(options);
  const [writer] = useState(getCurrentUserId);
  const hadFocus = useRef(false);
  const lastKept = useRef(options.backupMessageInput);

  const { focus, keepDraft } = useHandlers({
    /** At the latest when the screen is in front: the menu of a message may still cover it. */
    focus() {
      hadFocus.current = true;
      data.current.entryRef.current?.focus();
    },
    keepDraft() {
      const { conversationCode, backupInputRequest, ...now } = data.current;
      const { replyMessage } = now;
      const text = formatBackupText(now.text.current);
      // The store may hold something newer: the same conversation can be open once more above.
      const isKept =
        text === (lastKept.current.text ?? '') && replyMessage?.id === lastKept.current.replyMessage?.id;
      // The next user of the phone finds nothing.
      if (isKept || writer !== getCurrentUserId()) return;
      lastKept.current = { text, replyMessage };
      backupInputRequest({ conversationCode, backupInput: lastKept.current });
    },
  });

  useFocusEffect(
    useCallback(() => {
      const { entryRef } = data.current;
      if (hadFocus.current) entryRef.current?.focus();
      return () => {
        hadFocus.current = !!entryRef.current?.isFocused();
        keepDraft();
      };
    }, [data, keepDraft]),
  );
  useEffect(() => {
    const stopListening = lifecycle.onState(() => {
      data.current.onPause();
      keepDraft();
    });
    return () => {
      stopListening();
      keepDraft();
    };
  }, [data, keepDraft]);
  return focus;
};
