import { useRef, useState, type ReactNode } from 'react';
import type { View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { MESSAGE_TYPE } from '@/Config/messages';
import { keyboard } from '@/Device/keyboard';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { measureInFrame } from '@/Utils/measureInFrame';

import type { MessageReactionParams } from '@/Containers/TabMessage/MessageReaction/types';
import { getCopyText } from './copyText';
import type { MessageItemHandlers, MessageItemViewProps } from './MessageItem.logic';

/** How soon after a release its echo comes, in milliseconds. */
const ECHO = 150;

type Given = {
  props: MessageItemViewProps;
  canAct: boolean;
  handlers: MessageItemHandlers;
  /** Draws the message again, as it is by then. */
  renderCopy: () => ReactNode;
};
type Place = { x: number; width: number; height: number };

/** What the overlay offers for a message. */
const getChoices = (props: MessageItemViewProps, handlers: MessageItemHandlers) => {
  const { item, isOwnerMessage, onReactMessage, onSelectReplyMessage } = props;
  const canReply = !!onSelectReplyMessage && item.messageType !== MESSAGE_TYPE.SYSTEM;
  return {
    ...(onReactMessage && item.id && { onSelectReaction: handlers.ON_REACT }),
    ...(canReply && { onSelectReplyMessage: handlers.ON_REPLY }),
    ...(getCopyText(item) && { onCopy: handlers.ON_COPY }),
    ...(isOwnerMessage && { onDeleteMessage: handlers.ON_DELETE_MESSAGE }),
  };
};

/** A long press on a message opens the overlay, in which a copy takes the place of the message. */
export const useActionOverlay = (given: Given) => {
  const contentRef = useRef<View>(null);
  const data = useDataToRef(given);
  const releasedAt = useRef(-Infinity);
  /** 1 while the copy is shown; the message itself is hidden then. */
  const sharedVisible = useSharedValue(0);
  const sharedOpacity = useSharedValue(1);
  const [wasHeld, setWasHeld] = useState(false);
  const [fading] = useState(() => ({ opacity: sharedOpacity }));
  const sharedSelectedContentY = useSharedValue(0);

  const measure = (measured?: (place: Place) => void) => {
    if (!contentRef.current) return;
    measureInFrame(contentRef.current, ([, , width, height, x, y]) => {
      sharedSelectedContentY.set(y);
      measured?.({ x, width, height });
    });
  };

  const { ON_LONG_PRESS, ON_RELEASE } = useHandlers({
    ON_RELEASE: () => {
      releasedAt.current = Date.now();
    },
    ON_LONG_PRESS: () => {
      if (!data.current.canAct) return;
      keyboard.dismiss();
      setWasHeld(true);
      measure((place) => {
        const { props, handlers } = data.current;
        const params: MessageReactionParams = {
          ...getChoices(props, handlers),
          message: props.item,
          reactedEmoticonId: props.item.emoticonReacted?.emoticonId,
          renderContent: () => data.current.renderCopy(),
          contentPosition: { ...place, sharedSelectedContentY },
          measureAgain: () => measure(),
          isJustReleased: () => Date.now() - releasedAt.current < ECHO,
          sharedVisible,
        };
        push(ROUTE_NAME.MESSAGE_REACTION, params);
        sharedVisible.set(withTiming(1));
      });
    },
  });

  return {
    contentRef,
    animatedContent: wasHeld && fading,
    hiding: wasHeld && { sharedVisible, sharedOpacity },
    ON_LONG_PRESS,
    ON_RELEASE,
  };
};
