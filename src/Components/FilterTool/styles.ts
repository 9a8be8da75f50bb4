import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  bar: { flexDirection: 'row' },
  chips: { columnGap: 8, paddingHorizontal: 12 },
  chip: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: Colors.placeholder,
    dark: { backgroundColor: Colors.tundora },
  },
  chipOn: { _backgroundColor: Colors.azureRadiance },
  icon: { marginLeft: 4 },
  dot: {
    position: 'absolute',
    top: 6,
    right: 8,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    _borderColor: Colors.placeholder,
    backgroundColor: Colors.crimson,
  },
});
