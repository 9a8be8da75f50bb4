import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { lifecycle } from '@/Device/lifecycle';

/** How long the transition to the screen takes, in milliseconds. */
const DELAY = 500;

/** Plays when the user comes back to the screen, to its tab or to the app. */
export const usePlayOnReturn = (play: () => void, isFocusedOutter?: boolean) => {
  const navigation = useNavigation();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancel = () => clearTimeout(timer);
    const playSoon = () => {
      cancel();
      timer = setTimeout(play, DELAY);
    };
    const listeners = [
      navigation.addListener('focus', playSoon),
      navigation.addListener('blur', cancel),
      lifecycle.onState((state) => (state === 'active' ? playSoon() : cancel())),
    ];
    return () => [cancel, ...listeners].forEach((end) => end());
  }, [navigation, play]);

  useEffect(() => {
    if (!isFocusedOutter) return;
    const timer = setTimeout(play, DELAY);
    return () => clearTimeout(timer);
  }, [isFocusedOutter, play]);
};
