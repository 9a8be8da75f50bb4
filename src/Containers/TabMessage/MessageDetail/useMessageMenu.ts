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

const getOptions = (isOwner: boolean): ActionOption[] => [
  { type: ACTION_TYPE.SAVE_ALL, label: 'common.save.all' },
  { type: ACTION_TYPE.REPLY, label: 'common.reply' },
  { type: ACTION_TYPE.FORWARD, label: 'common.forward' },
  ...insertIf<ActionOption>(isOwner, { type: ACTION_TYPE.DELETE, label: 'common.delete' }),
  { type: ACTION_TYPE.CLOSE, label: 'common.close' },
];
/** Of "Delete". Where it is missing, the sheet's closing button has this place, which keeps its colour. */
const DESTRUCTIVE = 3;

const saveAll = async ({ attachments = [] }: MessageRecord) => {
  if (attachments.length === 0) return;
  const saved = await Promise.all(attachments.map((media) => downloadMedia(media)));
  if (saved.every(Boolean)) showSuccessMessage({ message: t('common.files.download.success') });
  else tellNotSaved();
};

type Options = Pick<Props, 'currentUserId' | 'deleteMessage'> & {
  onSelectReplyMessage: (message: MessageRecord) => void;
};

/** What can be done with one message. */
export const useMessageMenu = (options: Options) => {
  const [selectedMessage, setSelected] = useState<MessageRecord>();
  const data = useDataToRef({ ...options, selectedMessage });

  const { ON_PRESS_ACTION_SHEET } = useHandlers({
    ON_PRESS_ACTION_SHEET(type: ACTION_TYPE) {
      const { selectedMessage: message, onSelectReplyMessage, deleteMessage } = data.current;
      if (!message?.id || !message.conversationCode) return;
      if (type === ACTION_TYPE.SAVE_ALL) void saveAll(message);
      if (type === ACTION_TYPE.REPLY) onSelectReplyMessage(message);
      if (type === ACTION_TYPE.FORWARD) push(ROUTE_NAME.MESSAGE_FORWARD, { message });
      if (type === ACTION_TYPE.DELETE) {
        const { id: messageId, conversationCode } = message;
        deleteMessage({ messageId, conversationCode, callback: tellFailure });
      }
    },
  });
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    options: getOptions(!!selectedMessage && selectedMessage.userId === options.currentUserId),
    destructiveButtonIndex: DESTRUCTIVE,
    onPress: ON_PRESS_ACTION_SHEET,
  });
  const { ON_SHOW_ACTION_SHEET } = useHandlers({
    ON_SHOW_ACTION_SHEET(message: MessageRecord) {
      setSelected(message);
      modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
    },
  });
  return { renderModalActionSheet, ON_SHOW_ACTION_SHEET };
};
