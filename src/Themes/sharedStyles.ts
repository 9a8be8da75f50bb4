import { StyleSheet } from 'react-native';

import { Colors } from './colors';

const fixed = StyleSheet.create({
  contentCenter: { justifyContent: 'center', alignItems: 'center' },
  shadow: {
    backgroundColor: Colors.white,
    shadowColor: Colors.shadowColor,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.4,
    shadowRadius: 3.84,
    elevation: 5,
  },
  flexOne: { flex: 1 },
  flexGrowOne: { flexGrow: 1 },
  requireLabel: { color: Colors.sunsetOrange },
  aspectRatioOne: { aspectRatio: 1 },
});

const square = (size: number) => ({ width: size, height: size });

/** Styles that many screens share. Nothing here is scaled: a styles hook does it, or the caller gives scaled lengths. */
export const Styles = {
  ...fixed,
  square,
  circle: (size: number) => ({ ...square(size), borderRadius: size / 2 }),
  shadowWithColor: (shadowColor: string) => ({ ...fixed.shadow, shadowColor }),
  margin: (top: number, right = top, bottom = top, left = right) => ({
    marginTop: top,
    marginRight: right,
    marginBottom: bottom,
    marginLeft: left,
  }),
  padding: (top: number, right = top, bottom = top, left = right) => ({
    paddingTop: top,
    paddingRight: right,
    paddingBottom: bottom,
    paddingLeft: left,
  }),
};
