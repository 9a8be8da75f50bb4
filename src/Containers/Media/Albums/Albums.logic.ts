/*
 * Moves the album panel in and out and passes the chosen album on to the picker. One shared value,
 * the distance above the resting place, drives both animations: it starts at a full screen height,
 * goes to 0 on opening and back again on closing. The route is removed only once the closing slide
 * has ended.
 */
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useSystemBack } from '@/HOOK/useSystemBack';
import { ROUTE_NAME } from '@/Navigation/service';
import { Size } from '@/Themes';
import { removeScreens } from '@/Utils/navigationState';

import type { Props } from '.';

export const useAlbumsLogic = (props: Props) => {
  const { navigation, route, haveReadPhotoPermission, getAlbums } = props;
  const { mediaPickerType } = route.params;
  const data = useDataToRef(route.params);
  /** How far the panel stands above its place. */
  const above = useSharedValue(Size.screenHeight);

  const handlers = useHandlers({
    GO_BACK: () => removeScreens(navigation, [ROUTE_NAME.ALBUMS]),
    ON_GO_BACK() {
      // Taken out first, so that the animation callback captures this one function and not the
      // whole handlers object.
      const { GO_BACK } = handlers;
      above.set(
        withTiming(Size.screenHeight, undefined, (isFinished) => {
          // The callback runs on the UI thread, while navigation belongs to the JS thread. An
          // interrupted slide reports false and leaves the screen in place.
          if (isFinished) scheduleOnRN(GO_BACK);
        }),
      );
    },
    ON_PRESS_ALBUM(id: string) {
      // The parameter is what the list marks as selected, so the tick moves to the new album while
      // the panel is still sliding away.
      navigation.setParams({ selectedAlbumId: id });
      data.current.onChangeAlbum(id);
      handlers.ON_GO_BACK();
    },
    // Leaves the picker beneath as well, without a slide, whereas GO_BACK takes away just the
    // album panel.
    ON_EXIT_CHOOSE_MEDIA: () => removeScreens(navigation, [ROUTE_NAME.ALBUMS, ROUTE_NAME.MEDIAS_BY_ALBUMS]),
  });

  useEffect(() => {
    getAlbums({ mediaPickerType });
    above.set(withTiming(0));
  }, [above, getAlbums, mediaPickerType]);
  useEffect(() => {
    // Compared with false on purpose: a permission that is not known yet must not close the
    // screen.
    if (haveReadPhotoPermission === false) handlers.GO_BACK();
  }, [haveReadPhotoPermission, handlers]);
  useSystemBack(handlers.ON_GO_BACK);

  // The sign turns the distance into an upward shift: 800 above gives a translateY of -800, and 0
  // is the resting place.
  return { handlers, panelStyle: useAnimatedStyle(() => ({ transform: [{ translateY: -above.get() }] })) };
};
