import { ConversationAvatar } from '@/Components/ConversationAvatar';
import { UserRow } from '@/Containers/TabMessage/components/UserRow';
import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getConversationName } from '@/State/Message';

import type { Forwarding } from '../useForwarding';
import { useGroupPages } from '../useGroupPages';
import { ReceiverList } from './ReceiverList';
import { SendButton } from './SendButton';

export const GroupConversations = withMemo(({ toGroup }: Forwarding) => {
  const [keyword, search] = useSearchText(SHORT_PAUSE);
  return (
    <ReceiverList
      placeholder={t('common.enter.the.name.of.the.group')}
      keyword={keyword}
      onChangeKeyword={search}
      pages={useGroupPages(keyword)}
      renderReceiver={(conversation) => {
        const { conversationCode, isOnline } = conversation;
        return (
          <UserRow
            name={getConversationName(conversation)}
            picture={<ConversationAvatar conversation={conversation} showOnlineStatus={isOnline} />}
          >
            <SendButton {...toGroup(conversationCode)} />
          </UserRow>
        );
      }}
    />
  );
});
