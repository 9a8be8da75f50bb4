/*
 * Shows one earlier choice as two buttons side by side: the wide one hands the entry to onPress,
 * the narrow one hands it to onDelete. The look of the place itself is left to HitText, so a
 * recent entry and a found one read the same.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import type { RecentSearchRow } from '@/Components/RecentSearch';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ServerHomeHit } from '@/Services/documents';
import type { RecentSearchEntry } from '@/State/RecentSearch';
import { Colors, Size, Styles } from '@/Themes';

import { HitText } from './HitText';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
  line: { borderBottomWidth: 1, borderColor: Colors.black005 },
  choice: { flex: 1 },
  remove: { ...Styles.square(44), ...Styles.contentCenter },
});

/**
 * The position, the length and onDelete come from the recent search list; only onPress is added by
 * the search box.
 */
type Props = RecentSearchRow & { onPress: (entry: RecentSearchEntry) => void };

/** A place or region that was chosen before. */
export const RecentPlace = withMemo(({ item, index, recentSearchLength, onPress, onDelete }: Props) => {
  const { styles } = useStyles();
  // The buttons are siblings and not nested, so removing an entry does not also choose it. A line
  // is drawn under each row but the last: of 3 rows, those at 0 and 1 have it and the one at 2
  // does not.
  return (
    <View style={[styles.row, index < recentSearchLength - 1 && styles.line]}>
      <ButtonPreventDoubleClick ignoreHitSlop style={styles.choice} onPress={() => onPress(item)}>
        <HitText hit={item.extraData as ServerHomeHit} />
      </ButtonPreventDoubleClick>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        style={styles.remove}
        accessibilityLabel={`${t('common.delete')}: ${item.keyword}`}
        onPress={() => onDelete(item)}
      >
        <KivIcon name="x-2" size={Size.width12} />
      </ButtonPreventDoubleClick>
    </View>
  );
});
