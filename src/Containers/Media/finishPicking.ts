import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { lifecycle } from '@/Device/lifecycle';
import { ROUTE_NAME } from '@/Navigation/service';
import type { MediaItem } from '@/Utils/mediaItem';
import { removeScreens } from '@/Utils/navigationState';

export type PickingScreen = {
  navigation: NavigationProp<ParamListBase>;
  route: { key: string; params?: { onSelectedMedias?: (medias: MediaItem[]) => void } };
};

const PICKING_SCREENS = [
  ROUTE_NAME.ALBUMS,
  ROUTE_NAME.MEDIAS_BY_ALBUMS,
  ROUTE_NAME.CROP_SINGLE_IMAGE,
  ROUTE_NAME.CAMERA,
];

/** Whether the user has not left the screen; what was still on its way for it is then no longer wanted. */
export const isOpen = ({ navigation, route }: PickingScreen) =>
  navigation.getState().routes.some(({ key }) => key === route.key);

/** Closes all screens of a picker, and hands what was picked to the one that had opened it: once. */
export const finishPicking = (screen: PickingScreen, medias: MediaItem[]) => {
  if (!isOpen(screen)) return;
  const { onSelectedMedias } = screen.route.params ?? {};
  removeScreens(screen.navigation, PICKING_SCREENS);
  // By then the opener is in front, and may open other screens.
  lifecycle.nextFrame(() => onSelectedMedias?.(medias));
};
