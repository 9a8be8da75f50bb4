import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  // The dark counterpart of this colour darkens a panel that is dark already.
  chosen: { backgroundColor: Colors.azureRadiance005, dark: { backgroundColor: Colors.tundora } },
  label: { flex: 1 },
});
