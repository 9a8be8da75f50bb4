/*
 * Keeps the dialog for renaming a group: `ON_RENAME_PRESS` opens it, `renderRename` draws it, and
 * a submit sends the request and waits for its callback. Success closes the dialog, while a
 * failure is told with the dialog still open, so the same name can be sent again.
 */
import { useRef } from 'react';

import { ModalInput } from '@/Components/ModalInput';
import { useOpening } from '@/Components/modalKit/useOpening';
import { MAX_CONVERSATION_NAME_LENGTH } from '@/Config/chat';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { getCurrentUserInfo } from '@/Utils/currentUser';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

type Options = Pick<Props, 'conversation' | 'renameConversation'>;

/** Asks for a group's new name. What was typed stays until the service has taken it. */
export const useRename = (options: Options) => {
  const { conversation } = options;
  const dialog = useOpening();
  const latest = useDataToRef(options);
  // A ref and not state, so that a second submit sees it at once, without waiting for a render.
  const isSending = useRef(false);
  const { ON_RENAME } = useHandlers({
    ON_RENAME(newName: string) {
      const { conversationCode } = latest.current.conversation ?? {};
      // An empty name counts as giving up: the dialog closes and no request goes out.
      if (!newName || !conversationCode) return dialog.close();
      if (isSending.current) return undefined;
      isSending.current = true;
      return latest.current.renameConversation({
        conversationCode,
        newName,
        userName: getCurrentUserInfo()?.name ?? '',
        callback(error) {
          // Released on both outcomes. Otherwise one failure would make the check above drop the
          // submits that follow.
          isSending.current = false;
          if (error) tellFailure(error);
          else dialog.close();
        },
      });
    },
  });
  const renderRename = () =>
    dialog.isNeeded && (
      <ModalInput
        isVisible={dialog.isVisible}
        title={t('messenger.more.rename.group')}
        submitText={t('common.save')}
        textInputProps={{
          placeholder: conversation?.conversationName,
          defaultValue: conversation?.haveConversationName ? conversation.conversationName : '',
          maxLength: MAX_CONVERSATION_NAME_LENGTH,
        }}
        onSubmit={ON_RENAME}
        onCloseModal={dialog.close}
      />
    );
  return { renderRename, ON_RENAME_PRESS: dialog.open };
};
