/*
 * Shows a search field, a row of kinds and the found places, with the place chosen earlier on top.
 * Kind, rows and handlers come from useTagLocationLogic. Pressing a found place hands it over,
 * while pressing the one on top takes it back. The chosen place is recognised in the list by its
 * key and drawn there as nothing, so it does not appear twice.
 */
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList } from '@/Components/KivList';
import { ListCategory } from '@/Components/ListCategory';
import { Card } from '@/Components/Suggestion';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getIconLocation, getPlaceKey, type LocationSearchItem } from '@/State/Location';
import { isEqual } from '@/Utils/isEqual';

import type { Props } from '.';
import { TAB_LOCATION } from './tabs';
import { useTagLocationLogic } from './TagLocation.logic';
import { useStyles } from './TagLocation.styles';

/**
 * A press hands back the whole item, because the screen's caller receives the place itself and not
 * an id.
 */
type RowProps = { item: LocationSearchItem; onPress: (item: LocationSearchItem) => void };

/**
 * The same row serves the chosen place and the found ones; for the latter isSelected is left out
 * and stays undefined.
 */
const PlaceRow = ({ isSelected, ...props }: RowProps & { isSelected?: boolean }) => {
  const { name, color } = getIconLocation(props.item.locationType);
  return <Card {...props} icon={name} iconColor={color} isSelected={isSelected} />;
};

/** Lets the user choose the place that a post is about. */
export const TagLocation = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { indexCategory, pages, handlers } = useTagLocationLogic(props);
  const { locationSelected } = props.route.params;
  // An object without a name counts as no choice. The key then stays undefined, so nothing is
  // drawn on top and the list has no chosen place to leave out.
  const selectedKey = locationSelected.name ? getPlaceKey(locationSelected) : undefined;
  return (
    <View style={styles.container}>
      <Header title={t('common.check.in')} />
      <KivInputSearch
        placeholder={t('common.enter.keyword')}
        onChangeText={handlers.ON_CHANGE_TEXT_SEARCH}
        containerStyle={styles.field}
      />
      <ListCategory data={TAB_LOCATION} selectedId={indexCategory} onChange={handlers.ON_SELECT_CATEGORY} />
      {!!selectedKey && (
        <View style={styles.selected}>
          <PlaceRow
            item={locationSelected as LocationSearchItem}
            isSelected
            onPress={handlers.ON_REMOVE_SELECTED}
          />
        </View>
      )}
      <KivList
        pages={pages}
        renderItem={({ item }) =>
          // It stands above already.
          isEqual(getPlaceKey(item), selectedKey) ? null : (
            <PlaceRow item={item} onPress={handlers.ON_SELECT} />
          )
        }
        onRefresh={undefined}
        bounces
        onEndReachedThreshold={0.2}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.list}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} style={styles.empty} />}
      />
    </View>
  );
});
