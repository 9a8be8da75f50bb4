import { useState } from 'react';

import { stepwise } from '@/Device/stepwise';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { SettingActions, SettingSelectors } from '@/State/Setting';

/** The guide comes when the sheet first stands raised, and goes for good when it has been lowered. */
export const useSwipeGuide = (isWanted: boolean) => {
  const dispatch = useAppDispatch();
  const isNew = useAppSelector(SettingSelectors.selectLocationDetailSwipeGuideVisible);
  const [wasRaised, setWasRaised] = useState(false);
  return {
    isVisible: isWanted && isNew && wasRaised,
    noteIndex(index: number) {
      // For users who go by keys or a screen reader the guide would only cover the page.
      if (index === 1) setWasRaised(!stepwise.isInUse());
      else if (isWanted && isNew)
        dispatch(SettingActions.updateLocationDetailSwipeGuideVisible({ isVisible: false }));
    },
  };
};
