import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width30 },
  place: { flex: 1, justifyContent: 'center' },
  ownReview: { marginTop: 24 },
}));
