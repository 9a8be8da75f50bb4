import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from './styles';

export type BackgroundItemProps = {
  item?: { url?: string | null; urlBlur?: string | null };
  onPressItem: () => void;
  accessibilityLabel?: string;
  isSelected?: boolean;
};

/** A background as a small picture. */
export const BackgroundItem = withMemo((props: BackgroundItemProps) => {
  const { item, onPressItem, accessibilityLabel, isSelected } = props;
  const { styles } = useStyles();
  if (!item?.url) return null;
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      style={styles.item}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPressItem}
    >
      <KivImage
        source={item.url}
        pictureBlur={item.urlBlur}
        style={[styles.thumbnail, isSelected && styles.selected]}
      />
    </ButtonPreventDoubleClick>
  );
});
