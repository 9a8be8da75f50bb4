import { tabCommunityScreens } from '@/Containers/TabCommunity/screens';
import { tabContributeScreens } from '@/Containers/TabContribute/screens';
import { tabHomeScreens } from '@/Containers/TabHome/screens';
import { tabMessageScreens } from '@/Containers/TabMessage/screens';
import { tabProfileScreens } from '@/Containers/TabProfile/screens';
import { authenticationScreens } from '@/Containers/Authentication/screens';

import { ROUTE_NAME } from '../service';
import { createTabStack } from '../tabStack';
import { modalFade } from '../transitions';

export const HomeStack = createTabStack([
  [ROUTE_NAME.HOME, tabHomeScreens.HOME],
  [ROUTE_NAME.HOME_SEARCH, tabHomeScreens.HOME_SEARCH, modalFade],
  [ROUTE_NAME.HOME_MAP_COUNTRY, tabHomeScreens.HOME_MAP_COUNTRY, modalFade],
  [ROUTE_NAME.HOME_MAP_REGION, tabHomeScreens.HOME_MAP_REGION, modalFade],
  [ROUTE_NAME.HOME_MAP_TOP_MORE, tabHomeScreens.HOME_MAP_TOP_MORE],
  [ROUTE_NAME.HOME_MAP_TOP_DETAIL, tabHomeScreens.HOME_MAP_TOP_DETAIL],
  [ROUTE_NAME.HOME_MAP_GOODS_LIST_MORE, tabHomeScreens.HOME_MAP_GOODS_LIST_MORE],
  [ROUTE_NAME.HOME_MAP_WEATHER, tabHomeScreens.HOME_MAP_WEATHER],
  [ROUTE_NAME.HOME_MAP_LIST_MORE, tabHomeScreens.HOME_MAP_LIST_MORE],
  [ROUTE_NAME.HOME_MAP_SPA_LIST_MORE, tabHomeScreens.HOME_MAP_SPA_LIST_MORE],
  [ROUTE_NAME.HOME_MAP_TRANSPORT_LIST, tabHomeScreens.HOME_MAP_TRANSPORT_LIST],
  [ROUTE_NAME.LOCATION_AROUND_LIST, tabHomeScreens.LOCATION_AROUND_LIST],
  [ROUTE_NAME.LOCATION_AROUND_BY_TYPE_LIST, tabHomeScreens.LOCATION_AROUND_BY_TYPE_LIST],
  [ROUTE_NAME.LOCATION_FAMOUS_LIST, tabHomeScreens.LOCATION_FAMOUS_LIST],
  [ROUTE_NAME.LOCATION_FAVORITE_LIST, tabHomeScreens.LOCATION_FAVORITE_LIST],
  [ROUTE_NAME.DISH_MUST_TRY_LIST, tabHomeScreens.DISH_MUST_TRY_LIST],
  [ROUTE_NAME.PLACE_MUST_STAY_LIST, tabHomeScreens.PLACE_MUST_STAY_LIST],
  [ROUTE_NAME.DISH_DETAIL, tabHomeScreens.DISH_DETAIL],
]);

export const CommunityStack = createTabStack([[ROUTE_NAME.COMMUNITY, tabCommunityScreens.COMMUNITY]]);

export const ContributeStack = createTabStack([
  [ROUTE_NAME.CONTRIBUTE, tabContributeScreens.CONTRIBUTE],
  [ROUTE_NAME.CONTRIBUTE_BY_TYPE, tabContributeScreens.CONTRIBUTE_BY_TYPE],
]);

export const MessengerStack = createTabStack([[ROUTE_NAME.CONVERSATION, tabMessageScreens.CONVERSATION]]);

export const UserStack = createTabStack([
  [ROUTE_NAME.PROFILE, tabProfileScreens.PROFILE],
  [ROUTE_NAME.PROFILE_SETTING, tabProfileScreens.PROFILE_SETTING],
  [ROUTE_NAME.NOTIFICATION_SETTING, tabProfileScreens.NOTIFICATION_SETTING],
  [ROUTE_NAME.BLOCKED_LIST, tabProfileScreens.BLOCKED_LIST],
  [ROUTE_NAME.CREATE_PASSWORD, authenticationScreens.CREATE_PASSWORD],
  [ROUTE_NAME.CHANGE_PASSWORD, authenticationScreens.CHANGE_PASSWORD],
  [ROUTE_NAME.REASON_DELETE_USER, tabProfileScreens.REASON_DELETE_USER],
]);
