import { KivText } from '@/Components/KivText';
import { MenuSheet } from '@/Components/MenuSheet';
import { QuestionModal } from '@/Components/QuestionModal';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { MemberPicker } from '../components/MemberPicker';
import { useViewMemberLogic } from './ViewMember.logic';

const useStyles = getStylesHook({ question: { width: '90%' }, answer: { width: 146 } });

/** The members of a group, with what can be done with each. */
export const ViewMember = withMemo((props: Props) => {
  const { styles } = useStyles();
  const logic = useViewMemberLogic(props);
  const { selectedUser, menu, menuEntries, removal, handlers } = logic;

  return (
    <>
      <MemberPicker
        title={t('messenger.group.menu.member.label')}
        conversationCode={logic.conversationCode}
        getRow={(member) => ({
          isSelected: member.id === selectedUser?.id,
          onPress: () => handlers.ON_PRESS_ITEM(member),
          children: member.isAdmin && <KivText type={TEXT_TYPE.BUTTON_2}>{t('common.admin')}</KivText>,
        })}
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
