import type { StyleProp, ViewStyle } from 'react-native';

import type { VideoRef } from '@/Components/VideoPlayerPreload/types';
import type { AnimationSpec } from '@/HOOK/useShareMediaLayout';

export type PostDetailItemProps = {
  /** A post of the cache: the card reads its record there. */
  postId?: number | null;
  showMore?: boolean;
  showMedia?: boolean;
  showReactionInfo?: boolean;
  showReactionAction?: boolean;
  showLabelAction?: boolean;
  /** Draws a blocked post in full too. */
  alwaysShowDetail?: boolean;
  /** Leaves the screen after the post is deleted or its place on the profile has changed. */
  goBack?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Lets a list play the post's video. */
  videoRef?: VideoRef;
  /** Called after the card has opened the post. */
  callbackPress?: () => void;
};

/** A press on one of the media, and where on the screen their block lies. */
export type OnPressMedia = (place?: AnimationSpec, index?: number) => void;
