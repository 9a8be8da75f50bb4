/*
 * Offers a button for adding media to a form, with the chosen items listed below it. The list
 * belongs to the owner: presses are only passed on through the callbacks, and the view changes
 * when new `medias` come in.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { MediaSelectedList, type MediaSelectedListProps } from '@/Components/MediaSelectedList';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { KivStyleSheet } from '@/Themes';

type SelectImageProps = {
  medias: NonNullable<MediaSelectedListProps['medias']>;
  /** Opens the picker; its owner keeps what is picked in `medias`. */
  onSelectImage?: () => void;
  /**
   * Gets the position in `medias` as it is at the press; positions shift after each removal, so
   * don't keep one for later.
   */
  onRemoveImage?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const styles = KivStyleSheet.create({
  first: { alignSelf: 'flex-start', marginTop: 8 },
  more: { alignSelf: 'flex-start', paddingVertical: 12 },
});

/** Adds photos and videos to a form, and shows those that are chosen. */
export const SelectImage = withMemo((props: SelectImageProps) => {
  const { medias, onSelectImage, onRemoveImage, containerStyle } = props;
  // An empty form gets an outlined button that stands out; once something is chosen, the same
  // button shrinks to plain text.
  const isEmpty = medias.length === 0;
  return (
    <View style={containerStyle}>
      <KivButton
        type={isEmpty ? BUTTON_TYPE.OUTLINE_SMALL : BUTTON_TYPE.ONLY_TEXT_SMALL}
        icon="plus"
        style={isEmpty ? styles.first : styles.more}
        onPress={onSelectImage}
      >
        {t('common.add.image.or.video')}
      </KivButton>
      <MediaSelectedList medias={medias} onRemoveImage={onRemoveImage} />
    </View>
  );
});
