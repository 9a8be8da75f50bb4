import type { SharedValue } from 'react-native-reanimated';

import type { EMOTICON_TYPE } from '@/Config/emoticons';
import type { ViewAnimations } from '@/Components/KivText';

/** Place of the face under the finger among the reactions; null when there is none. */
export type ActivatedIndex = SharedValue<number | null>;

/** What a slide over the faces, or a press on one, leads to. */
export type ReactionChoice = {
  /** Never called with the reaction that the user has given already. */
  onReaction?: (kind: EMOTICON_TYPE) => void;
  emoticonReacted?: EMOTICON_TYPE;
};

/** The parameters of the route `REACTION_ACTION`. */
export type ReactionActionParams = ReactionChoice & {
  /** `y` is the top of the pressed item on the screen. */
  itemPosition?: { y: number; heightItem?: number };
  /** Where the row of the pressed button lies in its item, as its layout event said. Else it is the last one. */
  reactionPosition?: { layout?: { y: number; height?: number } };
  /** The caller's own, so that the slide that began on the button goes on over the faces. */
  activatedIndex?: ActivatedIndex;
  wrapperAnimationEntering?: ViewAnimations['entering'];
  wrapperAnimationExiting?: ViewAnimations['exiting'];
};
