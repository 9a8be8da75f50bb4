import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { UserPicker } from '@/Containers/TabMessage/components/UserPicker';
import { UserRow } from '@/Containers/TabMessage/components/UserRow';
import { useMemberPages } from '@/Containers/TabMessage/components/useMemberPages';
import { useSomePages } from '@/Containers/TabMessage/components/useSomePages';
import { useKeyword } from '@/Containers/TabMessage/components/useUserPicker';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { useChooseNewAdminLogic } from './ChooseNewAdmin.logic';

/** The admin of a group hands it over to another member. */
export const ChooseNewAdmin = withMemo((props: Props) => {
  const { selectedUser, handlers } = useChooseNewAdminLogic(props);
  const { keyword, ON_CHANGE_TEXT_SEARCH } = useKeyword();
  const members = useMemberPages(props.route.params?.conversationCode, keyword);
  return (
    <UserPicker
      title={t('message.group.create.admin')}
      action={{
        label: t('common.done'),
        isEnabled: !!selectedUser?.name,
        isLoading: props.changingGroupAdmin,
        onPress: handlers.ON_CHOOSE_NEW_GROUP_ADMIN,
      }}
      pages={useSomePages(members, ({ isAdmin }) => !isAdmin)}
      keyword={keyword}
      onChangeKeyword={ON_CHANGE_TEXT_SEARCH}
      emptyType={EMPTY_STATE_TYPE.DATA_EMPTY}
      hasListTitle={false}
      renderUser={(member) => (
        <UserRow
          name={member.name}
          avatar={member.avatar.urlTiny}
          isOnline={member.isOnline}
          hasTick={!!member.label.first1000}
          isChosen={member.id === selectedUser?.id}
          onPress={() => handlers.ON_PRESS_ITEM(member)}
        />
      )}
    />
  );
});
