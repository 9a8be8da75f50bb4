import type { FOLLOW_STATUS } from '@/Config/follow';
import type { PostRecord } from '@/State/Post';

export type ModalMoreProps = {
  isVisible: boolean;
  onCloseModal: () => void;
  dataPost: PostRecord;
  /** How the viewer stands to the writer. */
  followStatus?: FOLLOW_STATUS;
  changeFollowStatus: (status?: FOLLOW_STATUS) => void;
  /** Both are called once the menu has gone. */
  onDelete: () => void;
  onReport: () => void;
  /** Leaves the screen after the post's place on the profile has changed. */
  goBack?: boolean;
};
