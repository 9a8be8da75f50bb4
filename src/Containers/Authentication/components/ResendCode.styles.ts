import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: 8 },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    __backgroundColor: Colors.gray,
  },
  seconds: { _color: Colors.white },
  button: { minHeight: 44, justifyContent: 'center' },
});
