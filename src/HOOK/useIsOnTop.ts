import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { getCurrentRoute } from '@/Navigation/service';
import { VIDEO_KEEP_PLAYING_ROUTES } from '@/Utils/navigationState';

/** Tells whether the user sees the component's screen; transparent screens over it do not cover it. */
export const useIsOnTop = () => {
  const navigation = useNavigation();
  return useCallback(
    () => navigation.isFocused() || VIDEO_KEEP_PLAYING_ROUTES.includes(getCurrentRoute().name ?? ''),
    [navigation],
  );
};
