/*
 * Styles of the suggestion list, its rows and the area around it. The list is absolute but has no
 * coordinates here, since they are worked out anew for each field.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

/**
 * The hidden icon is transparent rather than left out, so that it still takes up its width and the
 * labels of all rows line up.
 */
export const useStyles = getStylesHook({
  screen: { flex: 1 },
  outside: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  list: {
    position: 'absolute',
    borderRadius: 12,
    backgroundColor: Colors.white,
    dark: { borderWidth: 1, borderColor: Colors.tundora },
  },
  scroll: { maxHeight: 200, borderRadius: 12 },
  item: {
    justifyContent: 'flex-start',
    borderRadius: 0,
    paddingVertical: 15,
    paddingHorizontal: 30,
  },
  selectedItem: { backgroundColor: Colors.solitude, dark: { backgroundColor: Colors.tundora } },
  icon: { _color: Colors.azureRadiance, marginRight: 15 },
  hiddenIcon: { _color: Colors.transparent },
});
