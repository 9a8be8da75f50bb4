import { FadeIn } from 'react-native-reanimated';

import { KivImage } from '@/Components/KivImage';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getImageRatio } from '@/Utils/mediaItem';

import type { MessageStickerProps } from '@/Containers/TabMessage/MessageDetail/types';

const useStyles = getStylesHook({ sticker: { width: 100, borderRadius: 10 } });

export const MessageSticker = withMemo(({ attachments, onPress, onLongPress }: MessageStickerProps) => {
  const { styles } = useStyles();
  const [sticker] = attachments ?? [];
  if (!sticker) return null;
  return (
    <TouchableScale
      minScale={0.95}
      entering={FadeIn}
      accessibilityLabel="Sticker"
      onPress={onPress}
      onLongPress={onLongPress}
    >
      <KivImage
        source={sticker.urlBackground || sticker.urlTiny || sticker.uri}
        pictureBlur={sticker.urlBlur}
        resizeMode="contain"
        style={[styles.sticker, { aspectRatio: getImageRatio(sticker) }]}
      />
    </TouchableScale>
  );
});
