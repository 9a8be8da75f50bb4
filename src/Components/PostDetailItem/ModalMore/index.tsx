import { View } from 'react-native';

import { Modal } from '@/Components/Modal';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileSelectors } from '@/State/Profile';

import { MenuGroup, type MenuEntry } from './MenuGroup';
import { useModalMoreLogic } from './ModalMore.logic';
import { useStyles } from './styles';
import type { ModalMoreProps } from './types';

export { CHANGE_ACCESS_TYPE_TARGET } from './types';

/** What the viewer can do with a post: with their own, or with another's. */
export const ModalMore = withMemo((props: ModalMoreProps) => {
  const { isVisible, onCloseModal, dataPost } = props;
  const { blocked, isPublicCommunity, showOnProfile, creator } = dataPost;
  const { styles } = useStyles();
  const { handlers, followStatus, renderModalConfirm, updatingPost } = useModalMoreLogic(props);
  const currentUserId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  const isOwner = !!creator.id && creator.id === currentUserId;

  const ownEntries: (MenuEntry | false)[] = [
    !blocked && { text: t('common.edit.post'), onPress: handlers.ON_EDIT },
    !!isPublicCommunity && {
      text: t(showOnProfile ? 'post.hide.post.on.profile' : 'post.show.post.on.profile'),
      loading: updatingPost,
      onPress: handlers.ON_CHANGE_SHOW_ON_MODE,
    },
    !!showOnProfile &&
      !isPublicCommunity && {
        text: t('common.change.privacy.setting'),
        onPress: handlers.ON_EDIT_ACCESS_TYPE,
      },
    { text: t('common.delete'), isDangerous: true, onPress: handlers.ON_DELETE },
  ];
  const othersEntries: MenuEntry[] = [
    { text: t('common.report.post'), isDangerous: true, onPress: handlers.ON_REPORT },
    { text: t(followStatus.title), onPress: followStatus.onPress },
  ];

  return (
    <>
      <Modal
        isVisible={isVisible}
        animationIn="slideInUp"
        animationOut="slideOutDown"
        avoidKeyboard
        style={styles.bottom}
        onBackdropPress={() => onCloseModal()}
        onModalHide={handlers.ON_MODAL_HIDE}
      >
        <View style={styles.panel}>
          <MenuGroup entries={isOwner ? ownEntries : othersEntries} />
          <MenuGroup entries={[{ text: t('common.close'), onPress: onCloseModal }]} />
        </View>
      </Modal>
      {renderModalConfirm()}
    </>
  );
});
