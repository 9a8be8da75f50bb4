import type { FOLLOW_STATUS } from '@/Config/follow';
import type { PostRecord } from '@/State/Post';

/** What a change of the privacy applies to. */
export enum CHANGE_ACCESS_TYPE_TARGET {
  POST,
}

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
