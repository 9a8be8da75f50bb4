/*
 * Styles the menu over a pressed message. The heights of the bars come from `place`, so what is
 * drawn matches the room that is reckoned with there.
 */
import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

import { BOTTOM_VIEW_HEIGHT, MENU_HEIGHT, TOP_VIEW_HEIGHT } from './place';

/**
 * Spread first into both bars, so that what follows it can override it. `as const` keeps the
 * literal types that the style types ask for.
 */
const bar = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  borderRadius: 20,
  backgroundColor: Colors.white,
} as const;

/**
 * `menu` is higher than its two bars by `Size.width6`, and `space-between` turns that rest into
 * the gap. Without the reactions the remaining bar stays at the top.
 */
export const useStyles = getStylesHook({
  screen: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, _backgroundColor: Colors.black06 },
  fill: StyleSheet.absoluteFill,
  content: { position: 'absolute', top: 0, right: 0, left: 0 },
  copy: { position: 'absolute' },
  menu: {
    _height: MENU_HEIGHT,
    _marginHorizontal: Size.width14,
    justifyContent: 'space-between',
  },
  reactions: { ...bar, _height: TOP_VIEW_HEIGHT, paddingHorizontal: 10 },
  reaction: { width: 46, height: 56, alignItems: 'center', justifyContent: 'center' },
  face: Styles.square(40),
  given: { ...Styles.circle(6), marginTop: 4, _backgroundColor: Colors.azureRadiance },
  actions: { ...bar, _height: BOTTOM_VIEW_HEIGHT, paddingHorizontal: 12 },
  fewActions: { justifyContent: 'space-around' },
  action: { minWidth: 64, alignItems: 'center', justifyContent: 'center', rowGap: 8 },
});
