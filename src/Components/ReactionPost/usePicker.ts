import { useEffect, useState } from 'react';

import { ROUTE_NAME } from '@/Navigation/service';
import { removeScreens, type NavigationHandle } from '@/Utils/navigationState';

import { registerPicker } from './picker';
import { DURATION } from './ReactionPost.config';

/** Whether the bar is there: its route stays until the bar has shrunk away. */
export const usePicker = (navigation: NavigationHandle) => {
  const [isOpen, setIsOpen] = useState(true);
  useEffect(() => {
    if (isOpen) return registerPicker(() => setIsOpen(false));
    // Never what has been opened on top of it meanwhile.
    const remove = () => removeScreens(navigation, [ROUTE_NAME.REACTION_ACTION]);
    const timer = setTimeout(remove, DURATION);
    return () => clearTimeout(timer);
  }, [isOpen, navigation]);
  return isOpen;
};
