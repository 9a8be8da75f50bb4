/*
 * Holds the state and handlers behind the message bar. Typed text is kept in a ref and the chosen
 * question in state, so a letter does not redraw the bar but a new question does. Text, stickers
 * and media are sent through sendWithReply, which attaches the question and hands the work to one
 * queue. The draft hook gets both text and question, and the room taken by the panel is passed on
 * to the caller's shared value.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';

import type { Emoji } from '@/Components/Sticker/types';
import { MAX_FILE_TO_SEND, MAX_IMAGE_TO_SEND, MAX_VIDEO_TO_SEND } from '@/Config/chat';
import { keyboard } from '@/Device/keyboard';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeyboardShowEffect } from '@/HOOK/useKeyboard';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePanelRoom } from '@/HOOK/usePanelRoom';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { CacheActions } from '@/State/Cache';
import { MessageSelectors, type MessageAttachment, type MessageRecord } from '@/State/Message';
import type { StickerRecord } from '@/State/Sticker';

import { MESSAGE_STICKER_CONTAINER_HEIGHT } from '@/Containers/TabMessage/MessageDetail/sizes';
import type { MessageInputViewProps } from '.';
import type { EntryRowHandle } from './components/EntryRow';
import { makeSendQueue } from './sendQueue';
import { useDraft } from './useDraft';

export const useMessageInputLogic = (props: MessageInputViewProps) => {
  const { ref, backupMessageInput, isReplyingSharedValue, sharedTranslateY } = props;
  const [state, setState] = useMergingState({
    /** The message that the next one answers. */
    replyMessage: backupMessageInput.replyMessage,
    isStickerNeeded: false,
  });
  const entryRef = useRef<EntryRowHandle>(null);
  /** What is typed, with mention markup. Each letter draws the text field alone. */
  const text = useRef(backupMessageInput.text ?? '');
  // The function is passed uncalled, so React makes the queue when the bar mounts and later draws
  // keep the same one with whatever waits in it.
  const [queue] = useState(makeSendQueue);
  const panel = usePanelRoom();
  const dispatch = useAppDispatch();
  useKeyboardShowEffect((keyboardHeight) =>
    dispatch(CacheActions.updateMessageKeyboardHeight({ keyboardHeight })),
  );
  // Handlers read props and state from data.current when they run, not from the draw in which they
  // were made.
  const data = useDataToRef({ ...props, state, isPanelOpen: panel.isOpen });

  // The question is cleared from the bar before the send runs, so it travels as an argument; by
  // then the state no longer has it. A message without a question goes to queue.send, one with a
  // question to queue.sendSoon. An undefined second argument means the question chosen at the time
  // of the call.
  const sendWithReply = (send: (reply?: MessageRecord) => void, reply = data.current.state.replyMessage) => {
    if (!reply?.id) return queue.send(() => send());
    handlers.ON_CANCEL_REPLY_MESSAGE();
    queue.sendSoon(() => send(reply));
  };

  const handlers = useHandlers({
    ON_CHANGE_TEXT(changed: string) {
      text.current = changed;
      data.current.onTyping(!!changed);
    },
    ON_SEND_TEXT_MESSAGE() {
      // Taken before the field is emptied, because setText('') comes back through ON_CHANGE_TEXT
      // and overwrites text.current. '  Hi ' is sent as 'Hi'; spaces alone empty the field and
      // send nothing.
      const message = text.current.trim();
      if (text.current) entryRef.current?.setText('');
      const { onSendTextMessage } = data.current;
      if (message) sendWithReply((reply) => onSendTextMessage(message, reply));
    },
    ON_CHOOSE_STICKER(sticker: StickerRecord) {
      const { onSendStickerMessage } = data.current;
      sendWithReply((reply) => onSendStickerMessage(sticker, reply));
    },
    // The emoji goes to the end of the text, wherever the cursor stands.
    ON_CHOOSE_EMOJI: ({ value }: Emoji) => entryRef.current?.setText(text.current + value),
    ON_SELECT_MEDIA() {
      const { onSendMediaMessage, state: former } = data.current;
      push(ROUTE_NAME.MEDIAS_BY_ALBUMS, {
        submitTitle: t('common.send'),
        showQualityOption: true,
        imageLimit: MAX_IMAGE_TO_SEND,
        videoLimit: MAX_VIDEO_TO_SEND,
        mediaLimit: MAX_FILE_TO_SEND,
        // Runs later, from another screen, so the question chosen when that screen was opened is
        // passed along.
        onSelectedMedias: (medias: MessageAttachment[]) =>
          sendWithReply((reply) => onSendMediaMessage(medias, reply), former.replyMessage),
      });
    },
    ON_SELECT_REPLY_MESSAGE(replyMessage: MessageRecord) {
      focus();
      setState({ replyMessage });
    },
    ON_CANCEL_REPLY_MESSAGE: () => setState({ replyMessage: undefined }),
    ON_TOGGLE_STICKER() {
      // Focus alone is enough to leave the stickers: the row's onFocus calls panel.giveWay.
      if (data.current.isPanelOpen) return entryRef.current?.focus();
      // Nothing sets this back to false, so the stickers are built at the first opening and stay
      // mounted afterwards.
      setState({ isStickerNeeded: true });
      panel.openPanel(MESSAGE_STICKER_CONTAINER_HEIGHT);
    },
    ON_CLOSE_KEYBOARD_AND_STICKER() {
      keyboard.dismiss();
      panel.closePanel();
    },
    ON_SAVE_LAST_STICKER_KEY: (stickerKey: string) =>
      data.current.saveLastStickerKeyInMessage({ stickerKey }),
    SCROLL_TO_TOP: () => data.current.scrollToTop(true),
  });

  useImperativeHandle(
    ref,
    () => ({
      selectReplyMessage: handlers.ON_SELECT_REPLY_MESSAGE,
      closeKeyboardAndSticker: handlers.ON_CLOSE_KEYBOARD_AND_STICKER,
    }),
    [handlers],
  );
  const focus = useDraft({
    ...props,
    text,
    replyMessage: state.replyMessage,
    entryRef,
    onPause: queue.flush,
  });

  const isTakenBack = useAppSelector(MessageSelectors.selectIsTakenBack(state.replyMessage?.id ?? ''));
  // Nothing that its sender has taken back is shown, kept or quoted any more.
  useEffect(() => {
    if (isTakenBack) handlers.ON_CANCEL_REPLY_MESSAGE();
  }, [isTakenBack, handlers]);

  // Follows the panel on the UI thread without a redraw: a room of 300 gives a shift of -300.
  useAnimatedReaction(
    () => panel.room.get(),
    (room) => sharedTranslateY.set(-room),
  );
  const isReplying = !!state.replyMessage?.id;
  useEffect(() => {
    isReplyingSharedValue.set(isReplying);
  }, [isReplying, isReplyingSharedValue]);
  useEffect(
    () => () => {
      // A block takes the bar away while the conversation stays.
      isReplyingSharedValue.set(false);
      // The shared values belong to the caller and outlive the bar, so a shift of -300 would
      // otherwise remain.
      sharedTranslateY.set(0);
    },
    [isReplyingSharedValue, sharedTranslateY],
  );

  return { state, handlers, entryRef, panel, isReplying };
};
