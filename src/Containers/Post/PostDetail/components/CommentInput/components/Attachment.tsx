/*
 * Previews the photo or sticker attached to a comment draft, with a button for taking it off.
 * Nothing is kept here: the button only calls onRemove, and the preview goes when the owner of the
 * draft changes the props or stops rendering it.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { t } from '@/Locales';
import type { CommentDraft } from '@/State/CommentStore';
import { Size } from '@/Themes';

import { useStyles } from '../CommentInput.styles';

type Props = Pick<CommentDraft, 'image' | 'sticker'> & { onRemove: () => void };

/** The photo or the sticker that goes with the comment. */
export function Attachment({ image, sticker, onRemove }: Props) {
  const { styles } = useStyles();
  // A sticker wins if both are set. It is shown whole with 'contain', while a photo fills its
  // frame with 'cover' and may lose its edges. With neither, the frame and its button are still
  // drawn around an undefined source.
  return (
    <View style={styles.attachment}>
      <KivImage
        source={sticker ? sticker.picture : image?.url}
        resizeMode={sticker ? 'contain' : 'cover'}
        style={styles.picture}
      />
      <ButtonPreventDoubleClick
        style={[styles.close, styles.remove]}
        accessibilityLabel={t('common.delete')}
        onPress={onRemove}
      >
        <KivIcon name="x-2" size={Size.width10} />
      </ButtonPreventDoubleClick>
    </View>
  );
}
