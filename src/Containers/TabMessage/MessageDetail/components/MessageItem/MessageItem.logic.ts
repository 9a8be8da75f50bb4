import { useRef } from 'react';

import { LAYOUT_ANIMATION_TYPE } from '@/Constants/press';
import { sharing } from '@/Device/sharing';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { MessageActions, MessageRecord } from '@/State/Message';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { setLayoutAnimation } from '@/Utils/layout';
import { tellFailure } from '@/Utils/tellFailure';

import type { MessageItemProps, MessageTextHandle } from '@/Containers/TabMessage/MessageDetail/types';
import { getCopyText } from './copyText';
import { getMessageFacts } from './facts';

export type MessageItemViewProps = MessageItemProps & {
  currentUserId: number | null;
  isOwnerMessage: boolean;
  deleteMessage: (given: Parameters<typeof MessageActions.deleteMessageRequest>[0]) => void;
};

export const useMessageItemLogic = (props: MessageItemViewProps) => {
  const facts = getMessageFacts(props);
  const textRef = useRef<MessageTextHandle>(null);
  // A message that is on its way gets another id from the server: read it when it is needed.
  const data = useDataToRef(props);
  const getItem = (): MessageRecord => data.current.item;

  const handlers = useHandlers({
    ON_NAVIGATE_PROFILE() {
      const { userId } = getItem();
      if (userId) push(ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true });
    },
    ON_SHOW_TIME: () => data.current.onShowTime(getItem().id),
    ON_SHOW_ACTION_SHEET: () => data.current.onShowActionSheet(getItem()),
    ON_OPEN_REACTION_STATISTIC: () => push(ROUTE_NAME.MESSAGE_REACTION_STATISTIC, { message: getItem() }),
    ON_RETRY_MESSAGE: () => data.current.onRetryMessage?.(getItem()),
    ON_DELETE_LOCAL_MESSAGE: () => {
      const { id, conversationCode } = getItem();
      setLayoutAnimation(LAYOUT_ANIMATION_TYPE.EASE_IN_EASE_OUT);
      data.current.deleteMessage({ messageId: id, conversationCode, isDeleteLocal: true });
    },

    ON_REACT: (emoticonId?: string) => data.current.onReactMessage?.(getItem().id, emoticonId),
    ON_REPLY: () => data.current.onSelectReplyMessage?.(getItem()),
    ON_COPY: async () => {
      const isCopied = await sharing.copy(getCopyText(getItem()));
      if (isCopied) showSuccessMessage({ message: t('common.copied') });
    },
    ON_DELETE_MESSAGE: () => {
      const { id, conversationCode } = getItem();
      data.current.deleteMessage({ messageId: id, conversationCode, callback: tellFailure });
    },
  });

  return { facts, handlers, textRef };
};

export type MessageItemHandlers = ReturnType<typeof useMessageItemLogic>['handlers'];
