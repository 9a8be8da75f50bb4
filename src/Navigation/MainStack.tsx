import type { StackNavigationOptions } from '@react-navigation/stack';

import { mapScreens } from '@/Containers/Map/screens';
import { placeScreens } from '@/Containers/Place/screens';
import { planScreens } from '@/Containers/Plan/screens';
import { postScreens } from '@/Containers/Post/screens';
import { tabHomeScreens } from '@/Containers/TabHome/screens';
import { tabMessageScreens } from '@/Containers/TabMessage/screens';
import { tabProfileScreens } from '@/Containers/TabProfile/screens';
import { voucherScreens } from '@/Containers/Voucher/screens';

import { ROUTE_NAME } from './service';
import type { Navigator } from './screenLayout';
import {
  AnimationDisableConfig,
  MenuViewConfig,
  NoSwipeBack,
  OverlayConfig,
  OverlayGestureDisableConfig,
  RisingConfig,
  SwipeBackAtEdge,
} from './transitions';

const screens = {
  ...mapScreens,
  ...placeScreens,
  ...planScreens,
  ...postScreens,
  ...tabHomeScreens,
  ...tabMessageScreens,
  ...tabProfileScreens,
  ...voucherScreens,
};

const register: [route: keyof typeof screens, options?: StackNavigationOptions][] = [
  [ROUTE_NAME.CREATE_POST, NoSwipeBack],
  [ROUTE_NAME.CREATE_SHARE_MY_MAP, NoSwipeBack],
  [ROUTE_NAME.CHOOSE_LOCATION],
  [ROUTE_NAME.CREATE_LOCATION_REVIEW],
  [ROUTE_NAME.POST_LIST],
  [ROUTE_NAME.PROFILE_INFORMATION],
  [ROUTE_NAME.UPDATE_PROFILE_INFORMATION],
  [ROUTE_NAME.CREATE_PLAN, NoSwipeBack],
  [ROUTE_NAME.LIST_PLAN],
  [ROUTE_NAME.PLAN_DETAIL],
  [ROUTE_NAME.PLAN_SUGGESTION_DETAIL, SwipeBackAtEdge],
  [ROUTE_NAME.PLAN_MAP, SwipeBackAtEdge],
  [ROUTE_NAME.CONTRIBUTE_CREATE_GOODS, NoSwipeBack],
  [ROUTE_NAME.LOCATION_DETAIL, SwipeBackAtEdge],
  [ROUTE_NAME.MY_MAP, SwipeBackAtEdge],
  [ROUTE_NAME.GOODS_DETAIL],
  [ROUTE_NAME.REGION_SUGGESTION_DETAIL, SwipeBackAtEdge],
  [ROUTE_NAME.PROFILE_BOOKMARK, SwipeBackAtEdge],
  [ROUTE_NAME.PROFILE_POST_TIME_DETAIL],
  [ROUTE_NAME.PROFILE_POST_LOCATION_DETAIL],
  [ROUTE_NAME.PROFILE_SEARCH_POST, SwipeBackAtEdge],
  [ROUTE_NAME.CREATE_LOCATION, NoSwipeBack],
  [ROUTE_NAME.CREATE_PERSONAL_LOCATION, NoSwipeBack],
  [ROUTE_NAME.PERSONAL_LOCATION_MAP, SwipeBackAtEdge],
  [ROUTE_NAME.PERSONAL_LOCATION_DETAIL],
  [ROUTE_NAME.OTHER_PROFILE],
  [ROUTE_NAME.MAP_EXPERIENCE, SwipeBackAtEdge],
  [ROUTE_NAME.MAP_SHARE, SwipeBackAtEdge],
  [ROUTE_NAME.POST_DETAIL],
  [ROUTE_NAME.POST_DETAIL_IMAGE],
  [ROUTE_NAME.PLAN_DETAIL_POST],
  [ROUTE_NAME.TAG_LOCATION],
  [ROUTE_NAME.TAG_USER],
  [ROUTE_NAME.NOTIFICATION],
  [ROUTE_NAME.PROFILE_FOLLOW, SwipeBackAtEdge],
  [ROUTE_NAME.FOLLOW_REQUEST_LIST],
  [ROUTE_NAME.FOLLOW_RECOMMEND_LIST],
  [ROUTE_NAME.FOLLOW_FOLLOWING_REQUEST_LIST],
  [ROUTE_NAME.POST_REACTION_STATISTIC, OverlayConfig],
  [ROUTE_NAME.SHARE_STATISTIC, OverlayGestureDisableConfig],
  [ROUTE_NAME.TAG_USER_STATISTIC, OverlayGestureDisableConfig],
  [ROUTE_NAME.MESSAGE_DETAIL, { keyboardHandlingEnabled: false }],
  [ROUTE_NAME.MESSAGE_REACTION, AnimationDisableConfig],
  [ROUTE_NAME.MESSAGE_FORWARD, RisingConfig],
  [ROUTE_NAME.NEW_PAIR_MESSAGE],
  [ROUTE_NAME.NEW_GROUP_MESSAGE],
  [ROUTE_NAME.MESSAGE_MEDIA, SwipeBackAtEdge],
  [ROUTE_NAME.ADD_MEMBER],
  [ROUTE_NAME.MESSAGE_REACTION_STATISTIC, OverlayConfig],
  [ROUTE_NAME.MESSAGE_MENU, MenuViewConfig],
  [ROUTE_NAME.PROFILE_FEEDBACK, NoSwipeBack],
  [ROUTE_NAME.MESSAGE_READERS_MODAL, OverlayConfig],
  [ROUTE_NAME.VIEW_MEMBER],
  [ROUTE_NAME.CHOOSE_NEW_MESSAGE_ADMIN],
  [ROUTE_NAME.PROFILE_MENU, MenuViewConfig],
  [ROUTE_NAME.SEARCH_COMMUNITY, SwipeBackAtEdge],
  [ROUTE_NAME.REASON_BOX, OverlayConfig],
  [ROUTE_NAME.NOTIFICATION_LOCATION_NOT_AVAILABLE],
  [ROUTE_NAME.NOTIFICATION_GOODS_NOT_AVAILABLE],
  [ROUTE_NAME.PROFILE_SEND_FEEDBACK],
  [ROUTE_NAME.NOTIFICATION_FEEDBACK_POST],
  [ROUTE_NAME.CHANGE_ACCESS_TYPE],
  [ROUTE_NAME.VOUCHER],
  [ROUTE_NAME.CREATE_VOUCHER, NoSwipeBack],
  [ROUTE_NAME.MY_VOUCHER],
  [ROUTE_NAME.CHOOSE_COUNTRY],
  [ROUTE_NAME.CHOOSE_AREA],
  [ROUTE_NAME.CHOOSE_TAVURO_LOCATION],
  [ROUTE_NAME.VOUCHER_DETAIL],
];

/** The screens that every tab can open in its own stack, so that going back stays within the tab. */
export const MainStack = ({ Screen }: Navigator) =>
  register.map(([name, options]) => (
    <Screen key={name} name={name} component={screens[name]} options={options} />
  ));
