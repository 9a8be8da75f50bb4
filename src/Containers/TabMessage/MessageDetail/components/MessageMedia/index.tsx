import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { MessageAttachment } from '@/State/Message';
import { Size } from '@/Themes';

import type { MessageMediaProps } from '@/Containers/TabMessage/MessageDetail/types';
import { getMediaLayout } from './mediaLayout';
import { MediaTile } from './MediaTile';
import { useStyles } from './MessageMedia.styles';

/** Milliseconds from one picture to the next as they appear; fifty of them take no longer than ten. */
const PAUSE = 80;
const LONGEST_ENTRANCE = 800;

const NO_MEDIA: MessageAttachment[] = [];

/** The pictures and videos of a message. */
export const MessageMedia = withMemo((props: MessageMediaProps) => {
  const { styles, dynamicColors } = useStyles();
  const { isOwner, disable = false, progress = 0, imageBackgroundColor, onLongPress, onPressOptions } = props;
  const attachments = props.attachments ?? NO_MEDIA;
  const { assignRef, animatedStyle, onPressMedia } = useShareMultipleMediaLayout({ medias: attachments });
  const count = attachments.length;
  if (!count) return null;

  const { rowCount, margin, width, height, blockWidth } = getMediaLayout(attachments);
  const pause = Math.min(PAUSE, LONGEST_ENTRANCE / count);
  return (
    <View style={[styles.block, isOwner && styles.ownBlock, { width: blockWidth }]}>
      {attachments.map((media, index) => (
        <MediaTile
          // oxlint-disable-next-line react/no-array-index-key -- an uploaded picture gets another id and stays
          key={index}
          media={media}
          index={index}
          delay={imageBackgroundColor ? undefined : (count - index) * pause}
          disable={disable}
          progress={progress}
          backgroundColor={imageBackgroundColor}
          style={{
            width,
            height,
            marginTop: index < rowCount ? 0 : margin,
            [isOwner ? 'marginLeft' : 'marginRight']: margin,
          }}
          pictureRef={assignRef(index)}
          getPictureStyle={animatedStyle}
          onPress={onPressMedia(index)}
          onLongPress={onLongPress}
        />
      ))}
      {count > 1 && !disable && (
        <ButtonPreventDoubleClick
          style={[styles.options, isOwner ? styles.optionsOfOwner : styles.optionsOfOther]}
          accessibilityLabel={t('common.menu')}
          onPress={onPressOptions}
        >
          <KivIcon name="option-1" size={Size.font16} color={dynamicColors.black} />
        </ButtonPreventDoubleClick>
      )}
    </View>
  );
});
