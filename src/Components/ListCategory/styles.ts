import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  row: { height: 60, flexGrow: 0, flexShrink: 0 },
  content: { flexGrow: 1, paddingVertical: 10, paddingHorizontal: 12, columnGap: 8 },
  chip: { height: 36, paddingVertical: 0, shadowOpacity: 0, elevation: 0 },
  selected: { borderWidth: 0 },
  other: { borderColor: Colors.silver, dark: { borderColor: Colors.tundora } },
});
