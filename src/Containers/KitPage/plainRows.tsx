/*
 * Draws a list of 500 made-up rows, each a round picture beside two texts, from data that exists
 * before the first render. With no request, state or press handling, the time it takes is that of
 * the list and its simplest content.
 */
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';

import { landscapes } from './mediaSamples';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, height: 64, paddingHorizontal: 16 },
  picture: { width: 44, height: 44, borderRadius: 22 },
});

/**
 * Built once when the module loads, so the list gets the same array on each render. The ids run
 * from 0 to 499.
 */
const rows = Array.from({ length: 500 }, (_, id) => ({ id, name: `Nguyễn Thị Ánh ${id}` }));

/** A picture and two lines of text each: `npm run measure` compares the app's lists with them. */
export function PlainRows() {
  const { styles } = useStyles();
  // The remainder repeats the sample pictures over all rows: with 10 of them, row 23 would take
  // number 3. If there were none, the lookup gives undefined and the row has no picture source.
  return (
    <KivList
      testID="plain-rows"
      data={rows}
      renderItem={({ item: { id, name } }) => (
        <View style={styles.row}>
          <KivImage source={landscapes[id % landscapes.length]?.urlBlur} style={styles.picture} />
          <View>
            <KivText>{name}</KivText>
            <KivText>Đi để kể lại.</KivText>
          </View>
        </View>
      )}
    />
  );
}
