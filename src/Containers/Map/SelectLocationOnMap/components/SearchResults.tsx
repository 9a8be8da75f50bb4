/*
 * Shows the hits for a search text as a list over the map and loads further pages on demand. The
 * rows and their count come from the store through the screen's props, and each request carries
 * the text along with the offset. A pressed row hands its whole hit to the parent, which moves the
 * map there.
 */
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivIcon } from '@/Components/KivIcon';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { TouchableRipple } from '@/Components/TouchableRipple';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { AddressHit } from '@/State/HomeSearch';
import { getFinalAddress } from '@/State/Location';
import { Size, TEXT_TYPE } from '@/Themes';

import type { Props as ScreenProps } from '..';
import { useStyles } from '../SelectLocationOnMap.styles';

type RowProps = { item: AddressHit; onSelect: (item: AddressHit) => void };

const Row = withMemo(({ item, onSelect }: RowProps) => {
  const { styles, dynamicColors } = useStyles();
  // For a hit named "Huế" with the address "Huế, Việt Nam" only the address is shown. With an
  // empty address the comparison fails, so the name remains as the one line.
  const address = getFinalAddress(item);
  // The address of a region begins with its name.
  const name = item.name && !address.startsWith(item.name) ? item.name : undefined;
  return (
    <TouchableRipple style={styles.row} onPress={() => onSelect(item)}>
      <KivIcon name="pin" size={Size.width20} color={dynamicColors.gray} aria-hidden />
      <View style={styles.rowTexts}>
        {!!name && <KivText type={TEXT_TYPE.TITLE_1}>{name}</KivText>}
        {!!address && (
          <KivText type={TEXT_TYPE.LINK_1} style={styles.rowAddress}>
            {address}
          </KivText>
        )}
      </View>
    </TouchableRipple>
  );
});

/**
 * Takes the store props from the screen's own type, so a change in the connection shows up here as
 * a type error.
 */
type Props = Pick<ScreenProps, 'locationList' | 'count' | 'searchLocation'> &
  Pick<RowProps, 'onSelect'> & { q: string };

/** The addresses that a text has found, over the map. */
export const SearchResults = withMemo(({ locationList, count, searchLocation, q, onSelect }: Props) => {
  const { styles } = useStyles();
  // The text is given as a dependency, because rows and offsets belong to one search and must not
  // carry over to the next.
  const pages = usePages(
    {
      rows: locationList,
      hasMore: locationList.length < count,
      // The offset and the callback are supplied by the paging hook; this adds just the text.
      ask: ({ offset, callback }) => searchLocation({ q, offset, callback }),
    },
    [q],
  );
  // With taps handled by the rows, the first tap picks a hit even while the keyboard is open,
  // instead of merely closing it.
  return (
    <KivList
      pages={pages}
      renderItem={({ item }) => <Row item={item} onSelect={onSelect} />}
      onRefresh={undefined}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.results}
      ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} style={styles.noResults} />}
    />
  );
});
