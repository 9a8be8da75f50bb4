import { useEffect, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { BLOCK_MESSAGE_STATUS, CONVERSATION_TYPE } from '@/Config/messages';
import { LAYOUT_ANIMATION_TYPE } from '@/Constants/press';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { MessageRecord } from '@/State/Message';
import { Size } from '@/Themes';
import { setLayoutAnimation } from '@/Utils/layout';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { getMessagesToShow } from './messageRules';
import type { MessageInputHandle, ScrollButtonHandle } from './types';
import { useJump } from './useJump';
import { useMessageMenu } from './useMessageMenu';
import { useMessagePages } from './useMessagePages';
import { useRoom } from './useRoom';
import { useScrolling } from './useScrolling';
import { useSending } from './useSending';
import { useShownMessages } from './useShownMessages';

export const useMessageDetailLogic = (props: Props) => {
  const { conversation, messages, currentUserId, backupMessageInput, getMessages } = props;
  const conversationCode = props.route.params?.conversationCode ?? '';
  const data = useDataToRef(props);
  const [state, setState] = useMergingState({
    messageIdToShowTime: '',
    containerInputHeight: Size.width66,
  });
  const latest = useDataToRef(state);
  const messageInputRef = useRef<MessageInputHandle>(null);
  const scrollFloatingButtonRef = useRef<ScrollButtonHandle>(null);
  // The bar of the answered message belongs to the input, which a block takes away.
  const isReplyingSharedValue = useSharedValue(
    props.blockStatus === BLOCK_MESSAGE_STATUS.NONE && !!backupMessageInput.replyMessage,
  );
  const sharedTranslateY = useSharedValue(0);

  const isBlocked = props.blockStatus !== BLOCK_MESSAGE_STATUS.NONE;
  const pendingMessagesToShow = useMemo(() => getMessagesToShow(messages), [messages]);
  const shown = useShownMessages(pendingMessagesToShow, currentUserId);
  const { messagesToShow, isNearOnTop, listKey } = shown;
  const { pageHandlers, ...pages } = useMessagePages({ ...props, conversationCode, pendingMessagesToShow });
  const { listRef, scrollHandlers } = useScrolling({
    ...shown,
    pendingMessagesToShow,
    currentUserId,
    scrollFloatingButtonRef,
  });
  const { showRow } = scrollHandlers;
  const jumpHandlers = useJump({ conversationCode, getMessages, messagesToShow, showRow, listKey });
  const sending = useSending({
    conversationCode,
    scrollToTop() {
      // Whoever writes on is not taken away from that.
      jumpHandlers.END_JUMP();
      scrollHandlers.SCROLL_TO_TOP();
    },
  });
  useRoom({
    ...props,
    conversationCode,
    isNearOnTop,
    onRefresh: pageHandlers.refresh,
    onCovered: jumpHandlers.END_JUMP,
  });

  const isMissing = !conversation;
  useEffect(() => {
    if (isMissing) data.current.getConversations({});
    // oxlint-disable-next-line react/exhaustive-deps -- once: it may be gone for good
  }, []);

  const handlers = useHandlers({
    ON_LIST_SCROLL(event: NativeSyntheticEvent<NativeScrollEvent>) {
      jumpHandlers.NOTE_SCROLLING(event.nativeEvent.contentOffset.y);
      scrollHandlers.ON_LIST_SCROLL(event);
    },
    ON_SELECT_REPLY_MESSAGE: (message: MessageRecord) => messageInputRef.current?.selectReplyMessage(message),
    ON_PRESS_ROW: () => messageInputRef.current?.closeKeyboardAndSticker(),
    ON_REACT_MESSAGE(messageId: string, emoticonId?: string) {
      if (messageId) data.current.reactMessage({ messageId, emoticonId, callback: tellFailure });
    },
    ON_SHOW_READERS: (messageId: string) => push(ROUTE_NAME.MESSAGE_READERS_MODAL, { messageId }),
    ON_NAVIGATE_TO_MENU() {
      if (data.current.conversation) push(ROUTE_NAME.MESSAGE_MENU, { conversationCode });
    },
    /** One message at a time shows when it was written. */
    ON_SHOW_TIME(messageId: string) {
      setLayoutAnimation(LAYOUT_ANIMATION_TYPE.EASE_IN_EASE_OUT);
      setState(({ messageIdToShowTime: last }) => ({
        messageIdToShowTime: last === messageId ? '' : messageId,
      }));
    },
    ON_CONTAINER_INPUT_LAYOUT(height: number) {
      if (height === latest.current.containerInputHeight) return;
      setLayoutAnimation(LAYOUT_ANIMATION_TYPE.EASE_IN_EASE_OUT);
      setState({ containerInputHeight: height });
    },
  });
  const { renderModalActionSheet, ON_SHOW_ACTION_SHEET } = useMessageMenu({
    ...props,
    onSelectReplyMessage: isBlocked ? undefined : handlers.ON_SELECT_REPLY_MESSAGE,
  });

  return {
    ...state,
    ...shown,
    ...pages,
    conversationCode,
    isBlocked,
    isSystem: conversation?.conversationType === CONVERSATION_TYPE.SYSTEM,
    isGroup: conversation?.conversationType === CONVERSATION_TYPE.GROUP,
    isPair: conversation?.conversationType === CONVERSATION_TYPE.PAIR,
    listRef,
    messageInputRef,
    scrollFloatingButtonRef,
    isReplyingSharedValue,
    sharedTranslateY,
    renderModalActionSheet,
    handlers: {
      ...pageHandlers,
      ...scrollHandlers,
      ...handlers,
      ...sending,
      SCROLL_TO_MESSAGE: jumpHandlers.SCROLL_TO_MESSAGE,
      ON_SHOW_ACTION_SHEET,
    },
  };
};
export type Logic = ReturnType<typeof useMessageDetailLogic>;
