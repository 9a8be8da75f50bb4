import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';

import type { Suggestion, SuggestionParams } from '@/Components/KivInput';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { ROUTE_NAME } from '@/Navigation/service';
import { Device, Size } from '@/Themes';
import { removeScreens, type NavigationHandle } from '@/Utils/navigationState';

export type Props = { route: { params?: object }; navigation: NavigationHandle };

/** A field nearer than this to the bottom has its list above itself. */
const ROOM_BELOW = 250;
/** The least width of the list: fields that share a row are narrower than their choices. */
const LEAST_WIDTH = Size.sizeWidth(170);
/** Kept free below the list, or its last choices could not be reached. */
const getFoot = () => Device.BOTTOM_BAR_HEIGHT + Size.width8;

export function useSuggestionKivInputLogic({ route, navigation }: Props) {
  const params = route.params as SuggestionParams;
  const screen = useRef<View>(null);
  const hasChosen = useRef(false);
  const [state, setState] = useMergingState({
    screenX: 0,
    screenY: 0,
    screenWidth: Infinity,
    screenHeight: 0,
    listHeight: 0,
  });

  // Here, since the system's "back" closes the list as well.
  useEffect(
    () => () => {
      if (!hasChosen.current) params.onHideSuggestion();
    },
    [params],
  );

  const handlers = useHandlers({
    /** The app need not begin where the window does. */
    ON_SCREEN_LAYOUT: () =>
      screen.current?.measureInWindow((screenX, screenY, screenWidth, screenHeight) =>
        setState({ screenX, screenY, screenWidth, screenHeight }),
      ),
    ON_LIST_LAYOUT: ({ nativeEvent }: LayoutChangeEvent) =>
      setState({ listHeight: nativeEvent.layout.height }),
    ON_SELECT: (suggestion: Suggestion) => {
      hasChosen.current = true;
      params.onSelectSuggestion(suggestion);
      handlers.ON_CLOSE();
    },
    ON_CLOSE: () => removeScreens(navigation, [ROUTE_NAME.SUGGESTION_KIV_INPUT]),
  });

  const { x, y, widthItem, heightItem } = params.itemPosition;
  const top = y - state.screenY;
  const isBelow = top < state.screenHeight - ROOM_BELOW;
  const bottom = top + heightItem;
  const width = Math.max(widthItem, LEAST_WIDTH);
  const position = {
    left: Math.min(x - state.screenX, state.screenWidth - width - Size.width12),
    top: isBelow ? bottom : top - state.listHeight,
    width,
    maxHeight: isBelow ? state.screenHeight - bottom - getFoot() : undefined,
  };
  return { screen, params, handlers, position };
}
