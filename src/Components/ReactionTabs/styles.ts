/*
 * Styles of the reaction tab bar and its labels.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

/**
 * Tabs take their width from the label and have no padding of their own, so the background of a
 * focused label fills the whole tab, 44 high.
 */
export const useStyles = getStylesHook({
  bar: {
    backgroundColor: Colors.white,
    shadowOpacity: 0,
    elevation: 0,
    borderBottomWidth: 1,
    borderColor: Colors.black005,
  },
  tab: { width: 'auto', minHeight: 44, paddingVertical: 0, paddingHorizontal: 0 },
  indicator: { backgroundColor: Colors.azureRadiance },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
    minWidth: 56,
    height: 44,
    paddingHorizontal: 12,
  },
  labelFocused: { backgroundColor: Colors.azureRadiance005 },
  face: { width: 20, height: 20 },
});
