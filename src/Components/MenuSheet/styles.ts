import { IS_ANDROID } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  place: { justifyContent: 'flex-end' },
  panel: {
    width: '100%',
    paddingHorizontal: 12,
    // Android may have buttons in the strip at the bottom, iOS only a thin bar.
    _paddingBottom: Size.width20 + (IS_ANDROID ? Device.BOTTOM_BAR_HEIGHT : 0),
    rowGap: 8,
  },
  group: {
    borderRadius: 12,
    backgroundColor: Colors.white4,
    _shadowColor: Colors.black0,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 3.84,
    elevation: 3,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    paddingVertical: 16,
  },
  separator: { borderBottomWidth: 1, borderColor: Colors.black01 },
  text: { textAlign: 'center', lineHeight: 24 },
}));
