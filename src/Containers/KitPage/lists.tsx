/*
 * Two lists share the page's height, one of plain rows and one of cards in columns. Both draw on
 * the same generated ids and on one `refreshing` flag, so pulling either of them shows the
 * indicator in both. No data is loaded: a timer ends the refresh.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivFlashList } from '@/Components/KivFlashList';
import { KivMasonry } from '@/Components/KivMasonry';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({
  list: { flex: 1, margin: 12, borderWidth: 1, borderColor: Colors.black01 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, padding: 8 },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: 4,
    borderRadius: 8,
    backgroundColor: Colors.azureRadiance02,
  },
});

/**
 * Built once at module level, so the list gets the same array on each render.
 */
const rows = Array.from({ length: 10_000 }, (_, id) => ({ id }));
/**
 * The first 30 row objects themselves, not copies.
 */
const cards = rows.slice(0, 30);
const REFRESH_TIME = 1000;

/** The two lists; the first has 10,000 rows. */
export function Lists() {
  const { styles } = useStyles();
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    // `setTimeout` passes its third argument on, so this calls `setRefreshing(false)` after a
    // second.
    setTimeout(setRefreshing, REFRESH_TIME, false);
  };
  // Card heights go by `id % 4` through 60, 90, 120 and 150, so that the columns fill unevenly;
  // card 5 is 90 high.
  return (
    <>
      <View style={styles.list}>
        <KivFlashList
          testID="long-list"
          data={rows}
          refreshing={refreshing}
          onRefresh={refresh}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <Avatar userId={item.id} size={40} />
              <KivText>{`Row ${item.id}`}</KivText>
            </View>
          )}
        />
      </View>
      <View style={styles.list}>
        <KivMasonry
          data={cards}
          refreshing={refreshing}
          onRefresh={refresh}
          renderItem={({ item }) => (
            <View style={[styles.card, { height: 60 + (item.id % 4) * 30 }]}>
              <KivText>{item.id}</KivText>
            </View>
          )}
        />
      </View>
    </>
  );
}
