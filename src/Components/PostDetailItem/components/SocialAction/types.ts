import type { LayoutChangeEvent } from 'react-native';

import type { ActivatedIndex } from '@/Components/ReactionPost';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import type { REACTION_LIST } from '@/Constants/reactions';
import type { PostRecord } from '@/State/Post';

export type SocialActionProps = {
  dataPost: PostRecord;
  /** The viewer's own reaction. */
  emotionIcon?: (typeof REACTION_LIST)[number];
  isBookMark?: boolean | null;
  showLabel?: boolean;
  showIconBookmark?: boolean;
  /** The face under the finger while it slides on from the like button. */
  activatedIndex: ActivatedIndex;
  /** Gives this reaction, or takes it back when it is the viewer's own. */
  onLike: (kind: EMOTICON_TYPE) => void;
  /** Opens the picker. */
  onLongPressLike: () => void;
  onLayoutEvent?: (event: LayoutChangeEvent) => void;
};
