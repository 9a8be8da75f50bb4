/*
 * Styles of the dropdown's dialog and its rows, with overrides for the dark scheme.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

/**
 * The panel has a greatest height and the list may shrink but not grow, so long lists scroll
 * between title and button and short ones stay compact. The first row's line is made transparent,
 * not removed, which keeps the rows equally high.
 */
export const useStyles = getStylesHook({
  panel: {
    _width: Metrics.screenWidth - Size.width24,
    _maxHeight: Metrics.screenHeight - Size.sizeWidth(300),
    borderRadius: 12,
    paddingVertical: 16,
    backgroundColor: Colors.white,
    dark: { backgroundColor: Colors.black },
  },
  title: { textAlign: 'center', marginBottom: 24 },
  list: { flexGrow: 0, flexShrink: 1 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.concrete,
    dark: { borderTopColor: Colors.tundora },
  },
  firstOption: { borderTopColor: Colors.transparent },
  selectedOption: { backgroundColor: Colors.solitude, dark: { backgroundColor: Colors.tundora } },
  optionText: { flex: 1 },
  tick: { marginRight: 5 },
  done: { width: 151, alignSelf: 'center', marginTop: 16, elevation: 0, shadowOpacity: 0 },
});
