/*
 * Draws a delete button and a menu button in the upper right corner of a post card, each only if
 * its handler is given. Their row is positioned absolutely and takes up no room, so the card has
 * to keep its own contents clear of it.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { DeleteButton } from '@/Components/DeleteButton';
import { KivIcon } from '@/Components/KivIcon';
import { t } from '@/Locales';
import { Size } from '@/Themes';

import { useStyles } from './styles';

type Props = { onPressDelete?: () => void; onPressMore?: () => void };

/** Beside the pressable card, not in it: screen readers reach no button within a button. */
export function CardButtons({ onPressDelete, onPressMore }: Props) {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.buttons}>
      {onPressDelete && <DeleteButton style={styles.remove} onPress={onPressDelete} />}
      {onPressMore && (
        <ButtonPreventDoubleClick
          style={styles.more}
          accessibilityLabel={t('common.menu')}
          onPress={onPressMore}
        >
          <KivIcon name="option-1" size={Size.width13} color={dynamicColors.gray} />
        </ButtonPreventDoubleClick>
      )}
    </View>
  );
}
