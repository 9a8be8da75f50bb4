/*
 * Styles the page of a form for a place: a scrolled column of fields, a small map with layers over
 * it, and text boxes. React Native knows no names with a leading underscore, so those keys count
 * on getStylesHook to handle them.
 */
import { StyleSheet } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

/**
 * The styles come from a function, so Metrics, Size and Device-like values are read when
 * getStylesHook calls it. In a style array `below` must come after `cover`, because both set
 * justifyContent and the later one wins.
 */
export const useStyles = getStylesHook(() => ({
  page: { flex: 1, backgroundColor: Colors.white },
  scroll: { flex: 1 },
  fields: {
    flexGrow: 1,
    rowGap: 24,
    paddingHorizontal: 12,
    paddingTop: 12,
    _paddingBottom: Metrics.bottomTabBarHeight + Size.width20,
  },
  step: { rowGap: 8 },
  label: { _lineHeight: Size.width22 },
  map: { height: 116, borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.azureRadiance005 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    _backgroundColor: Colors.black06,
  },
  /** Leaves the pin in the middle free. */
  below: { justifyContent: 'flex-end', paddingBottom: 8 },
  choose: { _backgroundColor: Colors.transparent, _borderColor: Colors.white },
  adjust: { _backgroundColor: Colors.white, _borderColor: Colors.white },
  address: { height: 73, paddingVertical: 12, textAlignVertical: 'top' },
  description: { height: 104, paddingVertical: 12, textAlignVertical: 'top' },
  hint: { color: Colors.gray },
  add: { alignSelf: 'flex-start' },
}));
