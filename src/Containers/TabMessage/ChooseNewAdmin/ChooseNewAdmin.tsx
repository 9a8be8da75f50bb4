import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { MemberPicker } from '../components/MemberPicker';
import { useChooseNewAdminLogic } from './ChooseNewAdmin.logic';

/** The admin of a group hands it over to another member. */
export const ChooseNewAdmin = withMemo((props: Props) => {
  const { selectedUser, handlers } = useChooseNewAdminLogic(props);
  return (
    <MemberPicker
      title={t('message.group.create.admin')}
      conversationCode={props.route.params?.conversationCode}
      action={{
        label: t('common.done'),
        isEnabled: !!selectedUser?.name,
        isLoading: props.changingGroupAdmin,
        onPress: handlers.ON_CHOOSE_NEW_GROUP_ADMIN,
      }}
      isOffered={({ isAdmin }) => !isAdmin}
      getRow={(member) => ({
        isChosen: member.id === selectedUser?.id,
        onPress: () => handlers.ON_PRESS_ITEM(member),
      })}
    />
  );
});
