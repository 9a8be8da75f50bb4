/*
 * Styles the suggestion panel and the rows in it, with one row style shared by people and places.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

/**
 * The panel is positioned absolutely, so it lies over its neighbours without pushing them, and it
 * grows with its rows only up to 250. `texts` takes the width that the other parts of a row leave.
 */
export const useStyles = getStylesHook({
  panel: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: '94%',
    maxHeight: 250,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.white,
    _shadowColor: Colors.black0,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 4,
    elevation: 5,
    dark: { borderWidth: 1, _borderColor: Colors.tundora },
  },
  empty: { marginVertical: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 44,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: Colors.concrete,
    dark: { _borderColor: Colors.tundora },
  },
  texts: { flex: 1 },
  name: { _lineHeight: Size.width22 },
  kind: {
    ...Styles.circle(26),
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
