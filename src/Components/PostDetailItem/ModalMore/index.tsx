/*
 * Builds the menu of a post and the two questions that can follow from it. Comparing the creator
 * with the current user picks one of two lists of entries, and the flags of the post then switch
 * single entries of the owner's list off. The actions come from useModalMoreLogic, except deleting
 * and reporting, which are left to the parent.
 */
import { UnfollowQuestion } from '@/Components/ButtonFollow/UnfollowQuestion';
import { MenuSheet, type MenuEntry } from '@/Components/MenuSheet';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileSelectors } from '@/State/Profile';

import { useModalMoreLogic } from './ModalMore.logic';
import type { ModalMoreProps } from './types';

export { CHANGE_ACCESS_TYPE_TARGET } from './types';

/** What the viewer can do with a post: with their own, or with another's. */
export const ModalMore = withMemo((props: ModalMoreProps) => {
  const { isVisible, onCloseModal, dataPost, onDelete, onReport } = props;
  const { blocked, isPublicCommunity, showOnProfile, creator } = dataPost;
  const { handlers, followStatus, renderModalConfirm, updatingPost } = useModalMoreLogic(props);
  const currentUserId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  // The id must be there: if both ids were undefined they would be equal, and a viewer without a
  // profile would pass as the owner.
  const isOwner = !!creator.id && creator.id === currentUserId;

  // A condition that fails leaves false in the list. An own post that is not blocked, in the
  // public community and on the profile gives edit, hide and delete. Outside the community, the
  // privacy entry takes the place of hide. The two never stand together, since they need opposite
  // values of isPublicCommunity.
  const entries: (MenuEntry | false)[] = isOwner
    ? [
        !blocked && { text: t('common.edit.post'), onPress: handlers.ON_EDIT },
        !!isPublicCommunity && {
          text: t(showOnProfile ? 'post.hide.post.on.profile' : 'post.show.post.on.profile'),
          loading: updatingPost,
          isStaying: true,
          onPress: handlers.ON_CHANGE_SHOW_ON_MODE,
        },
        !!showOnProfile &&
          !isPublicCommunity && {
            text: t('common.change.privacy.setting'),
            onPress: handlers.ON_EDIT_ACCESS_TYPE,
          },
        { text: t('common.delete'), isDangerous: true, isAfterHiding: true, onPress: onDelete },
      ]
    : [
        { text: t('common.report.post'), isDangerous: true, isAfterHiding: true, onPress: onReport },
        { text: t(followStatus.title), isStaying: true, onPress: followStatus.onPress },
      ];

  // The questions stand beside the menu and not inside it, so they do not depend on the menu to be
  // mounted. Each draws on state from useModalMoreLogic.
  return (
    <>
      <MenuSheet isVisible={isVisible} onCloseModal={onCloseModal} entries={entries} />
      {renderModalConfirm()}
      <UnfollowQuestion question={followStatus.question} onApprove={followStatus.ON_UN_FOLLOW} />
    </>
  );
});
