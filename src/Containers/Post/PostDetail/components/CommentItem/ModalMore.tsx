/*
 * Builds the menu of a comment from who is looking at it and what it contains. Copying and saving
 * are done here, with a message about the outcome. Editing goes straight to the comment bar
 * through its ref, while answering and deleting are handed back to the row. It is a default export
 * because the row loads it through a dynamic import.
 */
import type { RefObject } from 'react';

import { MenuSheet } from '@/Components/MenuSheet';
import { sharing } from '@/Device/sharing';
import { useAppSelector } from '@/HOOK/useAppStore';
import { t } from '@/Locales';
import type { CommentRecord } from '@/State/CommentStore';
import { ProfileSelectors } from '@/State/Profile';
import { isEqualWithoutNil } from '@/Utils/comparisons';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { downloadMedia } from '@/Utils/mediaDownload';
import { tellNotSaved } from '@/Utils/permissions';
import { formatMentionContent } from '@/Utils/textPatterns';

import type { CommentInputRef } from '../CommentInput';

type Props = {
  isVisible: boolean;
  onCloseModal: () => void;
  comment: CommentRecord;
  commentInputRef: RefObject<CommentInputRef | null>;
  /** The user has written the post. */
  isPostCreator: boolean;
  onReply: () => void;
  /**
   * Opens the row's question; the request is sent only after that is approved.
   */
  onDelete: () => void;
};

/**
 * A copy that did not succeed passes without a message, unlike a failed download, which is
 * reported.
 */
const copy = async (text: string) => {
  if (await sharing.copy(text)) showSuccessMessage({ message: t('common.copied') });
};
const saveImage = async (address: string) => {
  if (await downloadMedia(address)) showSuccessMessage({ message: t('common.image.download.success') });
  else tellNotSaved();
};

/** What can be done with a comment. */
export default function ModalMore({ isVisible, onCloseModal, comment, ...props }: Props) {
  const { content, picture, hadSticker, isUnsent, creatorId } = comment;
  const currentUserId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  const isOwn = isEqualWithoutNil(currentUserId, creatorId);
  // A condition that fails leaves a falsy entry in the list. For the user's own unsent comment
  // with text, only copy and delete remain. For somebody else's sent photo without text, under a
  // post the user did not write, reply and save remain. The writer of a post may delete any
  // comment on it but edit only their own.
  return (
    <MenuSheet
      isVisible={isVisible}
      onCloseModal={onCloseModal}
      entries={[
        isOwn &&
          !isUnsent && {
            text: t('common.edit'),
            // If the bar is not mounted, the optional call does nothing.
            onPress: () => props.commentInputRef.current?.onUpdateComment(comment),
          },
        !isUnsent && { text: t('common.reply'), isAfterHiding: true, onPress: props.onReply },
        !!picture &&
          !hadSticker &&
          !isUnsent && { text: t('common.save.image'), onPress: () => void saveImage(picture) },
        !!content && { text: t('common.copy'), onPress: () => void copy(formatMentionContent(content)) },
        (isOwn || props.isPostCreator) && {
          text: t('common.delete'),
          isDangerous: true,
          isAfterHiding: true,
          onPress: props.onDelete,
        },
      ]}
    />
  );
}
