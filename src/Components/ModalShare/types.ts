import type { PostRecord } from '@/State/Post';
import type { UserRecord } from '@/State/Profile';

export type ModalShareProps = {
  isVisible: boolean;
  /** Must hide the sheet. */
  onModalHide: () => void;
  dataPost: Pick<PostRecord, 'content' | 'creator' | 'postType' | 'sourcePost'> & {
    date?: string;
    postId: number;
    media?: PostRecord['mediaContents'][number];
  };
};

export type ModalShareViewProps = ModalShareProps & {
  currentUser: UserRecord | null;
  avatar?: string | null;
};
