import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';

import { REACTION_LIST } from '@/Constants/reactions';
import { useDataToRef } from '@/HOOK/useDataToRef';

import { closeReactionPicker, noteRelease, pickerLeft } from './picker';
import { getIndexFromAbsoluteX } from './ReactionPost.config';
import type { ActivatedIndex, ReactionChoice } from './types';

type Options = ReactionChoice & {
  activatedIndex: ActivatedIndex;
  /** For the button whose long press opens the picker: the slide goes on where that press was. */
  isOnButton?: boolean;
  /** A slide that ends on the given face is a choice too. */
  canTakeBack?: boolean;
};

/** A finger that has moved less since the long press only trembles: the picker stays open for a press. */
const SHORTEST_SLIDE = 10;

/** The slide over the faces: it shows which one lies under the finger, and takes that one at its end. */
export const useReactionSlide = ({ activatedIndex, isOnButton = false, ...choice }: Options) => {
  const latest = useDataToRef(choice);
  return useMemo(() => {
    const choose = (index: number | null) => {
      const kind = index === null ? undefined : REACTION_LIST[index]?.id;
      const { emoticonReacted, onReaction, canTakeBack } = latest.current;
      if (kind && (canTakeBack || kind !== emoticonReacted)) onReaction?.(kind);
      closeReactionPicker();
    };
    const shortest = isOnButton ? SHORTEST_SLIDE : 0;

    const pan = Gesture.Pan()
      .onUpdate(({ absoluteX, translationX, translationY }) => {
        if (Math.hypot(translationX, translationY) < shortest) return;
        activatedIndex.set(getIndexFromAbsoluteX(absoluteX - (pickerLeft.get() ?? 0)));
      })
      .onEnd(({ translationX, translationY }, isFinished) => {
        const index = activatedIndex.get();
        activatedIndex.set(null);
        const hasSlid = isFinished && Math.hypot(translationX, translationY) >= shortest;
        if (hasSlid) scheduleOnRN(choose, index);
      });
    if (!isOnButton) return pan;
    // Before the long press the finger may still be about to scroll; after it the list must stand still.
    return pan
      .manualActivation(true)
      .onTouchesMove((_touch, manager) => {
        'worklet';
        if (pickerLeft.get() !== null) manager.activate();
      })
      .onFinalize(noteRelease);
  }, [activatedIndex, isOnButton, latest]);
};
