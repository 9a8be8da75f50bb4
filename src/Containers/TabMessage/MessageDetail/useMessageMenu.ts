/*
 * Offers the action sheet for one message and carries out what is chosen there. Showing the sheet
 * stores the message in state, the render that follows builds the choices for it, and a press
 * reads the same message back through a ref. The caller has to render the returned sheet and call
 * the returned handler with a message.
 */
import { useState } from 'react';

import { ACTION_TYPE, useModalActionSheet, type ActionOption } from '@/Components/ModalActionSheet';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { MessageRecord } from '@/State/Message';
import { insertIf } from '@/Utils/conditions';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { downloadMedia } from '@/Utils/mediaDownload';
import { tellNotSaved } from '@/Utils/permissions';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

const getOptions = (isOwner: boolean, canReply: boolean): ActionOption[] => [
  { type: ACTION_TYPE.SAVE_ALL, label: 'common.save.all' },
  ...insertIf<ActionOption>(canReply, { type: ACTION_TYPE.REPLY, label: 'common.reply' }),
  { type: ACTION_TYPE.FORWARD, label: 'common.forward' },
  ...insertIf<ActionOption>(isOwner, { type: ACTION_TYPE.DELETE, label: 'common.delete' }),
  { type: ACTION_TYPE.CLOSE, label: 'common.close' },
];

/**
 * Downloads run side by side, and success is announced only if each one gives a truthy result:
 * with two of three saved, the user is told that it was not saved. A message without attachments
 * ends here with no notice.
 */
const saveAll = async ({ attachments = [] }: MessageRecord) => {
  if (attachments.length === 0) return;
  const saved = await Promise.all(attachments.map((media) => downloadMedia(media)));
  if (saved.every(Boolean)) showSuccessMessage({ message: t('common.files.download.success') });
  else tellNotSaved();
};

type Options = Pick<Props, 'currentUserId' | 'deleteMessage'> & {
  /** Missing where nothing can be sent. */
  onSelectReplyMessage?: (message: MessageRecord) => void;
};

/** What can be done with one message. */
export const useMessageMenu = (options: Options) => {
  const [selectedMessage, setSelected] = useState<MessageRecord>();
  // The press handler reads from this ref, so it gets the message and callbacks of the latest
  // render rather than those it was created with.
  const data = useDataToRef({ ...options, selectedMessage });

  const { ON_PRESS_ACTION_SHEET } = useHandlers({
    ON_PRESS_ACTION_SHEET(type: ACTION_TYPE) {
      const { selectedMessage: message, onSelectReplyMessage, deleteMessage } = data.current;
      // A message that lacks an id or a conversation code allows no action at all. The close
      // choice matches none of the branches below and so does nothing here.
      if (!message?.id || !message.conversationCode) return;
      if (type === ACTION_TYPE.SAVE_ALL) void saveAll(message);
      if (type === ACTION_TYPE.REPLY) onSelectReplyMessage?.(message);
      if (type === ACTION_TYPE.FORWARD) push(ROUTE_NAME.MESSAGE_FORWARD, { message });
      if (type === ACTION_TYPE.DELETE) {
        const { id: messageId, conversationCode } = message;
        deleteMessage({ messageId, conversationCode, callback: tellFailure });
      }
    },
  });
  // Until a message is chosen it counts as not owned, which keeps the delete choice out.
  const isOwner = !!selectedMessage && selectedMessage.userId === options.currentUserId;
  // The choices shift with both flags, so the index of the destructive one is searched for and not
  // fixed: 3 for an own message that can be answered, 2 without the reply, and -1 for a message of
  // somebody else.
  const choices = getOptions(isOwner, !!options.onSelectReplyMessage);
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    options: choices,
    destructiveButtonIndex: choices.findIndex(({ type }) => type === ACTION_TYPE.DELETE),
    onPress: ON_PRESS_ACTION_SHEET,
  });
  const { ON_SHOW_ACTION_SHEET } = useHandlers({
    ON_SHOW_ACTION_SHEET(message: MessageRecord) {
      // Stored in the same call that opens the sheet, so that choices and actions belong to the
      // message just pressed and not to the one before.
      setSelected(message);
      modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
    },
  });
  return { renderModalActionSheet, ON_SHOW_ACTION_SHEET };
};
