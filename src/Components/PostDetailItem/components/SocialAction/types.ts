import type { PanGesture } from 'react-native-gesture-handler';

import type { REACTION_LIST } from '@/Constants/reactions';
import type { PostRecord } from '@/State/Post';

export type SocialActionProps = {
  dataPost: PostRecord;
  /** The viewer's own reaction. */
  emotionIcon?: (typeof REACTION_LIST)[number];
  isBookMark?: boolean | null;
  showLabel?: boolean;
  showIconBookmark?: boolean;
  /** The slide from the like button over the faces of the picker. */
  panGesture: PanGesture;
  /** Gives a like, or takes the viewer's own reaction back. */
  onLike: () => void;
  /** Opens the picker. */
  onLongPressLike: () => void;
};
