import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  bar: {
    flexDirection: 'row',
    height: 48,
    borderTopWidth: 1,
    borderColor: Colors.concrete,
    dark: { _borderColor: Colors.tundora },
  },
  // On a narrow phone there is just room for the longest reaction in Vietnamese. Half of the room between two
  // buttons belongs to each; the icons at the ends stand 12 from the edges.
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 47,
    columnGap: 6,
    paddingHorizontal: 14,
    flexShrink: 1,
  },
  label: { flexShrink: 1 },
  firstButton: { flexShrink: 1, marginLeft: -2 },
  lastButton: { flexShrink: 0, marginLeft: 'auto', marginRight: -2 },
  // In a browser a touch never ends when what it began on has been replaced meanwhile.
  face: { width: 20, height: 20, pointerEvents: 'none' },
  icon: { pointerEvents: 'none' },
});
