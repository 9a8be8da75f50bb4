import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import type { ChosenUser } from '../components/ChosenUsers';
import { ContactsPicker } from '../components/ContactsPicker';
import { useHandlers } from '@/HOOK/useHandlers';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ROUTE_NAME } from '@/Navigation/service';
import { removeScreens } from '@/Utils/navigationState';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

/** Brings more of the user's contacts into a group. */
export const AddMember = withMemo(({ navigation, route, conversation, addMember }: Props) => {
  const { ON_DONE } = useHandlers({
    ON_DONE(users: readonly ChosenUser[]) {
      const { conversationCode } = route.params ?? {};
      if (!conversationCode) return;
      removeScreens(
        navigation,
        [ROUTE_NAME.ADD_MEMBER, ROUTE_NAME.MESSAGE_MENU],
        (params) => params?.conversationCode === conversationCode,
      );
      addMember({
        conversationCode,
        userIds: users.map(({ id }) => id),
        userNames: users.map(({ name }) => name ?? ''),
        callback: tellFailure,
      });
    },
  });
  return (
    <ContactsPicker
      title={t('common.add.member')}
      doneLabel={t('common.add')}
      fewest={1}
      excludedIds={conversation?.members?.map(({ id }) => id)}
      emptyType={EMPTY_STATE_TYPE.DATA_EMPTY}
      onDone={ON_DONE}
    />
  );
});
