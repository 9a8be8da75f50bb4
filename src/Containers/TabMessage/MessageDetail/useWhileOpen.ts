import { useNavigation, useRoute, type NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { ROUTE_NAME } from '@/Navigation/service';

/** The menu of a message covers nothing: who has it open still reads the conversation. */
const isUnderMenu = ({ routes, index }: NavigationState, key: string) =>
  routes[index]?.name === ROUTE_NAME.MESSAGE_REACTION && routes[index - 1]?.key === key;

/**
 * Runs `begin` whenever the conversation comes into view, and what that returns as soon as another screen covers
 * it: at that moment, since a covered screen is not drawn any more. Tells whether it is in view.
 */
export const useWhileOpen = (begin: () => () => void) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const latest = useDataToRef(begin);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    let end: (() => void) | undefined;
    const check = () => {
      const state = navigation.getState();
      const isNowOpen = navigation.isFocused() || (!!state && isUnderMenu(state, key));
      if (isNowOpen === !!end) return;
      setIsOpen(isNowOpen);
      if (isNowOpen) end = latest.current();
      else {
        end?.();
        end = undefined;
      }
    };
    check();
    const listeners = (['focus', 'blur', 'state'] as const).map((event) =>
      navigation.addListener(event as 'focus', check),
    );
    return () => {
      for (const remove of listeners) remove();
      end?.();
    };
  }, [navigation, key, latest]);
  return isOpen;
};
