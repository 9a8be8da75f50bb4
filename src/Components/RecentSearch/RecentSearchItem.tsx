/*
 * Draws one former search as a row with two separate buttons side by side, one to choose it and
 * one to delete it, so that deleting does not also choose.
 */
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import { t } from '@/Locales';
import type { RecentSearchEntry } from '@/State/RecentSearch';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';
import type { RecentSearchRow } from './types';

type Props = RecentSearchRow & { onPress?: (entry: RecentSearchEntry) => void };

export function RecentSearchItem({ item, index, recentSearchLength, onPress, onDelete }: Props) {
  const { styles } = useStyles();
  // The line separates rows and is left out under the last: of three rows, indexes 0 and 1 have it
  // and 2 does not. The delete label includes the keyword, so a screen reader can tell the rows'
  // buttons apart.
  return (
    <Row style={[styles.item, index < recentSearchLength - 1 && styles.line]}>
      <ButtonPreventDoubleClick ignoreHitSlop style={styles.choice} onPress={() => onPress?.(item)}>
        <KivIcon name="search" size={Size.width18} aria-hidden />
        <KivText type={TEXT_TYPE.BODY_1} numberOfLines={1} style={styles.keyword}>
          {item.keyword}
        </KivText>
      </ButtonPreventDoubleClick>
      <ButtonPreventDoubleClick
        accessibilityLabel={`${t('common.delete')}: ${item.keyword}`}
        style={styles.remove}
        onPress={() => onDelete(item)}
      >
        <KivIcon name="x-2" size={Size.width12} />
      </ButtonPreventDoubleClick>
    </Row>
  );
}
