import { IS_ANDROID, IS_IOS } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  icon: { color: Colors.azureRadiance, fontSize: 24 },
  // Takes up 24 by 24 and can be pressed on 44 by 44.
  button: {
    width: 44,
    height: 44,
    margin: -10,
    backgroundColor: Colors.transparent,
    borderWidth: 0,
    elevation: 0,
    shadowOpacity: 0,
  },
  badge: {
    // A press on the number is one on the button.
    pointerEvents: 'none',
    position: 'absolute',
    top: -8,
    right: -4,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.crimson,
  },
  badgeText: {
    _color: Colors.white,
    ...(IS_IOS && { marginStart: 1, marginTop: 2 }),
    ...(IS_ANDROID && { marginTop: -2 }),
  },
});
