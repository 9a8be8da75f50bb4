/*
 * Draws a menu button that swaps its glyph for a spinner of the same size while loading, so the
 * row does not shift. Meanwhile it is idle and tells screen readers that it is busy.
 */
import { ActivityIndicator } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size } from '@/Themes';

import { useStyles } from './styles';

type Props = { loading?: boolean; onPress: () => void };

/** Opens the menu of a post. */
export const MoreButton = withMemo(({ loading = false, onPress }: Props) => {
  const { styles } = useStyles();
  // The glyph style is read just for its colour, because icon and spinner take that as a prop.
  const color = styles.glyph.color as string;
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      isIdle={loading}
      style={styles.more}
      accessibilityLabel={t('common.menu')}
      aria-busy={loading}
      onPress={onPress}
    >
      {loading ? (
        <ActivityIndicator size={Size.width20} color={color} />
      ) : (
        <KivIcon name="option-1" size={Size.width20} color={color} />
      )}
    </ButtonPreventDoubleClick>
  );
});
