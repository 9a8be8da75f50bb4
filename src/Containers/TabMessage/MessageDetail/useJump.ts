import { useEffect, useRef } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { noteScreen } from '@/Navigation/service';
import type { MessageRecord } from '@/State/Message';
import { showErrorMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import type { ScrollToMessage } from './types';

type Options = Pick<Props, 'getMessages'> & {
  conversationCode: string;
  messagesToShow: MessageRecord[];
  showRow: (messageId: string) => boolean;
};

/** The jump to a quoted message, which may have to be loaded with all that stand between. */
export const useJump = (options: Options) => {
  const { conversationCode, messagesToShow, showRow } = options;
  const data = useDataToRef(options);
  const pendingScrollMessageId = useRef<string>(undefined);

  const { SCROLL_TO_MESSAGE } = useHandlers({
    SCROLL_TO_MESSAGE: ((toId, onDone) => {
      if (showRow(toId)) return onDone?.();
      pendingScrollMessageId.current = toId;
      const isStillHere = noteScreen();
      const callback = (error?: unknown) => {
        onDone?.();
        // Its rows are drawn after this.
        setTimeout(() => {
          if (pendingScrollMessageId.current !== toId) return;
          pendingScrollMessageId.current = undefined;
          if (!isStillHere()) return;
          if (error) tellFailure(error);
          else showErrorMessage({ message: t('post.content.not.available') });
        }, 500);
      };
      data.current.getMessages({ conversationCode, toId, callback });
    }) satisfies ScrollToMessage,
  });

  useEffect(() => {
    const messageId = pendingScrollMessageId.current;
    if (messageId && showRow(messageId)) pendingScrollMessageId.current = undefined;
  }, [messagesToShow, showRow]);
  return SCROLL_TO_MESSAGE;
};
