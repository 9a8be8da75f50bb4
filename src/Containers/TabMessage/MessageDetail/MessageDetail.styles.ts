import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Size } from '@/Themes';

import { getBackgroundImageSize } from './messageRules';
import { MESSAGE_STICKER_CONTAINER_HEIGHT } from './sizes';

export const useStyles = getStylesHook(() => {
  const picture = getBackgroundImageSize();
  return {
    screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
    picture: {
      position: 'absolute',
      _width: picture.width,
      _height: picture.height,
      _top: (Size.screenHeight - picture.height) / 2,
      _left: (Size.screenWidth - picture.width) / 2,
    },
    /** Down to the foot of the stickers: Android gives a finger only to what lies within its parent. */
    content: { position: 'absolute', top: 0, right: 0, left: 0, _bottom: -MESSAGE_STICKER_CONTAINER_HEIGHT },
    /** Nothing stands below its messages: they run on behind the bar of the phone. */
    systemContent: { _bottom: -Device.BOTTOM_BAR_HEIGHT },
  };
});
