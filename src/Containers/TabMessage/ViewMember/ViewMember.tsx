import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivText } from '@/Components/KivText';
import { MenuSheet } from '@/Components/MenuSheet';
import { QuestionModal } from '@/Components/QuestionModal';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { UserPicker } from '../components/UserPicker';
import { UserRow } from '../components/UserRow';
import { useMemberPages } from '../components/useMemberPages';
import { useKeyword } from '../components/useUserPicker';
import { useViewMemberLogic } from './ViewMember.logic';

const useStyles = getStylesHook({ question: { width: '90%' }, answer: { width: 146 } });

/** The members of a group, with what can be done with each. */
export const ViewMember = withMemo((props: Props) => {
  const { styles } = useStyles();
  const logic = useViewMemberLogic(props);
  const { selectedUser, menu, menuEntries, removal, handlers } = logic;
  const { keyword, ON_CHANGE_TEXT_SEARCH } = useKeyword();
  const pages = useMemberPages(logic.conversationCode, keyword);

  return (
    <>
      <UserPicker
        title={t('messenger.group.menu.member.label')}
        pages={pages}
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
            isSelected={member.id === selectedUser?.id}
            onPress={() => handlers.ON_PRESS_ITEM(member)}
          >
            {member.isAdmin && <KivText type={TEXT_TYPE.BUTTON_2}>{t('common.admin')}</KivText>}
          </UserRow>
        )}
      />
      {menu.isNeeded && (
        <MenuSheet
          isVisible={menu.isVisible}
          entries={menuEntries}
          closing={{ text: t('common.cancel') }}
          onCloseModal={menu.close}
        />
      )}
      {removal.isNeeded && (
        <QuestionModal
          visible={removal.isVisible}
          questionText={t('message.confirm.remove.members.description')}
          approveBtnText={t('common.remove.from.group')}
          colorApproveBtn={Colors.sunsetOrange}
          containerStyle={styles.question}
          btnStyle={styles.answer}
          onCloseModal={removal.close}
          onReject={removal.close}
          onApprove={handlers.ON_REMOVE_FROM_GROUP}
        />
      )}
      {logic.renderBlockUser()}
      {logic.renderLeaveGroup()}
    </>
  );
});
