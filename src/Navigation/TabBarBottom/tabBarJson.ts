import { ROUTE_NAME } from '../service';

/** The glyph and the label of each tab. Other glyphs than the focused tab's are outlines. */
export const tabBarJson = {
  [ROUTE_NAME.TAB_HOME]: { iconName: 'home', label: 'tab.bar.bottom.home' },
  [ROUTE_NAME.TAB_COMMUNITY]: { iconName: 'planet', label: 'tab.bar.bottom.community' },
  [ROUTE_NAME.TAB_CONTRIBUTE]: { iconName: 'circle-plus', label: 'tab.bar.bottom.contribute' },
  [ROUTE_NAME.TAB_MESSAGE]: { iconName: 'message-circle', label: 'tab.bar.bottom.message' },
  [ROUTE_NAME.TAB_PROFILE]: { iconName: 'person', label: 'tab.bar.bottom.profile' },
} as const;

export type TabName = keyof typeof tabBarJson;
