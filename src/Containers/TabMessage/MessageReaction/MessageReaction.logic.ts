/*
 * Runs the menu over a pressed message: it works out where the copy rests, moves it between there
 * and the message's own place, and carries out what was chosen. The handlers pass their action to
 * `close`, which fades `sharedVisible` to 0, removes the screen and only then runs the action. The
 * shared values come in with the route's parameters and outlive this screen, so the effect's
 * cleanup has to leave them in order.
 */
import { useEffect, useRef, useState } from 'react';
import { interpolate, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { NOOP } from '@/Constants/press';
import { lifecycle } from '@/Device/lifecycle';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, ROUTE_NAME, type ScreenOf } from '@/Navigation/service';
import { MessageSelectors } from '@/State/Message';
import { Device, Metrics, Size } from '@/Themes';
import { getCurrentUserId } from '@/Utils/currentUser';
import { removeScreens, type NavigationHandle } from '@/Utils/navigationState';

import { getTargetTop } from './place';

const FADE = { duration: 100 };

export type MessageReactionProps = { navigation: NavigationHandle } & ScreenOf<'MESSAGE_REACTION'>;

export const useMessageReactionLogic = ({ navigation, route: { params } }: MessageReactionProps) => {
  const { sharedVisible, contentPosition, message } = params;
  const { sharedSelectedContentY, height } = contentPosition;
  const data = useDataToRef(params);
  // The action that waits for the fade to end. A later choice replaces it, and `NOOP` stands for
  // closing without doing anything.
  const choice = useRef(NOOP);
  // Worked out once, at the first render. A later change of `sharedSelectedContentY` moves the
  // start of the copy's way, not the place where it rests.
  const [targetTop] = useState(() =>
    getTargetTop(
      { top: sharedSelectedContentY.get(), height },
      {
        screenHeight: Size.screenHeight,
        headerHeight: Metrics.headerHeight,
        bottomBarHeight: Device.BOTTOM_BAR_HEIGHT,
      },
    ),
  );

  const { close, ...handlers } = useHandlers({
    /** Of two quick choices the second one counts: it cuts the first one's fading short. */
    close: (chosen: () => void = NOOP) => {
      // While this answers true, the press changes nothing: no choice is noted and no fade begins.
      if (data.current.isJustReleased()) return;
      choice.current = chosen;
      data.current.measureAgain();
      const leave = () => {
        // Read before the removal, since unmounting runs the cleanup below, which puts `NOOP` in
        // its place.
        const run = choice.current;
        removeScreens(navigation, [ROUTE_NAME.MESSAGE_REACTION]);
        run();
      };
      sharedVisible.set(
        withTiming(0, FADE, (isFinished) => {
          // A fade cut short by a newer one ends with `isFinished` false, so the screen is left
          // once, by the last fade. The callback runs on the UI thread, and `leave` has to be
          // brought back to the JS thread.
          if (isFinished) scheduleOnRN(leave);
        }),
      );
    },
    ON_GO_BACK: () => close(),
    ON_SELECT_REACTION: (kind: string) => {
      const { onSelectReaction, reactedEmoticonId } = data.current;
      // Pressing the reaction already given takes it back: with LOVE given, LOVE passes undefined
      // and WOW passes WOW.
      close(() => onSelectReaction?.(kind === reactedEmoticonId ? undefined : kind));
    },
    // Without a callback the default of `close` applies, and the menu just goes.
    ON_SELECT_REPLY_MESSAGE: () => close(data.current.onSelectReplyMessage),
    ON_SELECT_FORWARD_MESSAGE: () =>
      close(() => push(ROUTE_NAME.MESSAGE_FORWARD, { message: data.current.message })),
    ON_COPY: () => close(data.current.onCopy),
    ON_DELETE_MESSAGE: () => close(data.current.onDeleteMessage),
  });

  useEffect(() => {
    const stopListening = lifecycle.onBack(() => {
      close();
      return true;
    });
    return () => {
      stopListening();
      // Something else may have taken the screen away: the message must be seen again, and nothing be done.
      choice.current = NOOP;
      sharedVisible.set(0);
    };
  }, [close, sharedVisible]);

  const isTakenBack = useAppSelector(MessageSelectors.selectIsTakenBack(message.id));
  // The copy would go on showing what it said.
  useEffect(() => {
    if (isTakenBack) removeScreens(navigation, [ROUTE_NAME.MESSAGE_REACTION]);
  }, [isTakenBack, navigation]);

  // On the way from 300 to 200, a visibility of 0.5 puts the copy at 250, already opaque. A copy
  // that need not move stays opaque even at 0.
  const animatedContent = useAnimatedStyle(() => {
    const visible = sharedVisible.get();
    const top = sharedSelectedContentY.get();
    return {
      opacity: top === targetTop ? 1 : interpolate(visible, [0, 0.5, 1], [0, 1, 1]),
      transform: [{ translateY: interpolate(visible, [0, 1], [top, targetTop]) }],
    };
  });
  const animatedOpacity = useAnimatedStyle(() => ({ opacity: sharedVisible.get() }));

  return {
    handlers,
    menuButtonVisibles: {
      reply: !!params.onSelectReplyMessage,
      forward: true,
      copy: !!params.onCopy,
      delete: !!params.onDeleteMessage && message.userId === getCurrentUserId(),
    },
    animatedStyles: { animatedContent, animatedOpacity },
  };
};
