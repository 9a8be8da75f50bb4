import { useRef } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import type { ReactionActionParams } from '@/Components/ReactionPost';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { REACTION_JSON } from '@/Constants/reactions';
import { keyboard } from '@/Device/keyboard';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { navigate, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import type { PostRecord } from '@/State/Post';
import { ReactionSocialActions } from '@/State/ReactionSocial';
import { measureInFrame } from '@/Utils/measureInFrame';
import { playLikeSound } from '@/Utils/sounds';

/** How long a keyboard may take to go. */
const KEYBOARD_PATIENCE = 1000;

const openAfterKeyboard = (open: () => void) => {
  if (!keyboard.isOpen()) return open();
  const stop = keyboard.onHide(() => {
    stop();
    open();
  });
  keyboard.dismiss();
  setTimeout(stop, KEYBOARD_PATIENCE);
};

const openPicker = (card: View | null, params: ReactionActionParams) => {
  if (!card) return;
  measureInFrame(card, ([, , , heightItem, , y]) =>
    navigate(ROUTE_NAME.REACTION_ACTION, { ...params, itemPosition: { y, heightItem } }),
  );
};

/** The viewer's own reaction to a post, by the like button or by the picker. */
export const useReactions = (dataPost: PostRecord | null) => {
  const dispatch = useAppDispatch();
  const contentRef = useRef<View>(null);
  /** Where the row of the like button lies in the card. */
  const reactionPosition = useRef<LayoutChangeEvent['nativeEvent']>(undefined);
  const activatedIndex = useSharedValue<number | null>(null);
  const own = dataPost?.likes[0]?.emoticonType;
  const data = useDataToRef({ dataPost, own, contentRef, reactionPosition });

  const react = (kind: EMOTICON_TYPE) => {
    const { dataPost: post, own: former } = data.current;
    if (!post) return;
    const reaction = kind === former ? { value: -1 } : { emoticonType: kind, value: former ? 0 : 1 };
    dispatch(ReactionSocialActions.reactionSocialRequest({ postId: post.id, ...reaction }));
    if (kind !== former) playLikeSound();
  };

  const reactionHandlers = useHandlers({
    ON_POSITION_REACTION({ nativeEvent }: LayoutChangeEvent) {
      reactionPosition.current = nativeEvent;
    },
    ON_REACT: RequireLoginService.handle(react),
    ON_REACTION: RequireLoginService.handle<void>(() =>
      openAfterKeyboard(() =>
        openPicker(data.current.contentRef.current, {
          activatedIndex,
          onReaction: react,
          reactionPosition: data.current.reactionPosition.current,
          emoticonReacted: data.current.own,
        }),
      ),
    ),
  });
  return { emotionIcon: REACTION_JSON[own ?? ''], contentRef, activatedIndex, reactionHandlers };
};
