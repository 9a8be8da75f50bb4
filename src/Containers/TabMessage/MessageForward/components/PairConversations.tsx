import { UserRow } from '@/Containers/TabMessage/components/UserRow';
import { useUserPicker } from '@/Containers/TabMessage/components/useUserPicker';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Forwarding } from '../useForwarding';
import { ReceiverList } from './ReceiverList';
import { SendButton } from './SendButton';

/** Sends to single people, also those who were never written to. */
export const PairConversations = withMemo(({ toUser }: Forwarding) => {
  const { pages, keyword, ON_CHANGE_TEXT_SEARCH } = useUserPicker();
  return (
    <ReceiverList
      placeholder={t('profile.follow.enter.user.name')}
      keyword={keyword}
      onChangeKeyword={ON_CHANGE_TEXT_SEARCH}
      pages={pages}
      renderReceiver={({ id, name, avatar }) => (
        <UserRow name={name} avatar={avatar}>
          <SendButton {...toUser(id)} />
        </UserRow>
      )}
    />
  );
});
