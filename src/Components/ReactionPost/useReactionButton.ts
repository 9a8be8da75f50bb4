import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { afterKeyboard } from '@/Components/KivInput/afterKeyboard';
import { EMOTICON_TYPE } from '@/Config/emoticons';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { noteScreen, push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { measureInFrame } from '@/Utils/measureInFrame';

import { preloadFaces } from './preloadFaces';
import type { ReactionActionParams } from './types';
import { useReactionSlide } from './useReactionSlide';

type Options = {
  /** What the viewer has given already. */
  emoticonReacted?: EMOTICON_TYPE;
  /** Sends the viewer's new reaction, or takes theirs back when it gets none. */
  onReact: (kind?: EMOTICON_TYPE) => void;
  /** A slide that ends on the given face takes it back. Without this it only closes the picker. */
  canSlideBack?: boolean;
};

const openPicker = (item: View | null, params: ReactionActionParams) => {
  if (!item) return;
  measureInFrame(item, ([, , , heightItem, , y]) =>
    push(ROUTE_NAME.REACTION_ACTION, { ...params, itemPosition: { y, heightItem } }),
  );
};

/**
 * The like button of a post, a review or a comment: a press gives a like or takes the own reaction back, a long
 * one opens the picker, and the finger may slide on over its faces. `itemRef` belongs to the whole item,
 * `panGesture` around the button, and `ON_POSITION_REACTION` hears the layout of the button's row: it can be left
 * out where that row ends the item.
 */
export const useReactionButton = (options: Options) => {
  const itemRef = useRef<View>(null);
  const reactionPosition = useRef<LayoutChangeEvent['nativeEvent']>(undefined);
  const activatedIndex = useSharedValue<number | null>(null);
  const data = useDataToRef({ ...options, item: itemRef, row: reactionPosition });
  useEffect(preloadFaces, []);

  const choose = (kind: EMOTICON_TYPE) => {
    const { emoticonReacted, onReact } = data.current;
    onReact(kind === emoticonReacted ? undefined : kind);
  };

  const reactionHandlers = useHandlers({
    ON_POSITION_REACTION({ nativeEvent }: LayoutChangeEvent) {
      reactionPosition.current = nativeEvent;
    },
    ON_LIKE: RequireLoginService.handle<void>(() =>
      choose(data.current.emoticonReacted ?? EMOTICON_TYPE.LIKE),
    ),
    ON_REACTION: RequireLoginService.handle<void>(() => {
      const isStillThere = noteScreen();
      afterKeyboard(() => {
        const { item, row, emoticonReacted } = data.current;
        if (isStillThere())
          openPicker(item.current, {
            activatedIndex,
            onReaction: choose,
            reactionPosition: row.current,
            emoticonReacted,
          });
      });
    }),
  });
  const panGesture = useReactionSlide({
    activatedIndex,
    emoticonReacted: options.emoticonReacted,
    onReaction: choose,
    isOnButton: true,
    canTakeBack: options.canSlideBack,
  });
  return { itemRef, panGesture, reactionHandlers };
};
