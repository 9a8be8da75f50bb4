import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CheckBox } from '@/Components/CheckBox';
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getIconLocation } from '@/State/Location';
import { Colors, Device, Size, Styles, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import type { SystemPlace } from '../types';
import { checkSelected, useChooseTavuroLocationLogic } from './ChooseTavuroLocation.logic';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 12 },
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 56,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: Colors.black005,
  },
  icon: { ...Styles.circle(26), ...Styles.contentCenter, borderWidth: 1 },
  texts: { flex: 1, rowGap: 2 },
  done: { marginHorizontal: 12, marginTop: 8, _marginBottom: Device.BOTTOM_BAR_HEIGHT + Size.width15 },
}));

type RowProps = { item: SystemPlace; selected: boolean; onPress: (item: SystemPlace) => void };

const LocationItem = withMemo(({ item, selected, onPress }: RowProps) => {
  const { styles, dynamicColors } = useStyles();
  const { name, color } = getIconLocation(item.locationType);
  return (
    <ButtonPreventDoubleClick
      style={styles.row}
      accessibilityRole="checkbox"
      aria-checked={selected}
      onPress={() => onPress(item)}
    >
      <View style={[styles.icon, { borderColor: color }]}>
        <KivIcon name={name} size={Size.width14} color={color} />
      </View>
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1}>
          {item.name}
        </KivText>
        {!!item.address && (
          <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray} numberOfLines={1}>
            {item.address}
          </KivText>
        )}
      </View>
      <CheckBox selected={selected} />
    </ButtonPreventDoubleClick>
  );
});

/** Lets the user choose places of the app, any number of them. */
export const ChooseTavuroLocation = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { selectedLocationList, isSearch, pages, handlers } = useChooseTavuroLocationLogic(props);
  return (
    <View style={styles.screen}>
      <Header title={t('voucher.search.location')} />
      <KivInputSearch
        placeholder={t('common.enter.keyword')}
        onChangeText={handlers.ON_CHANGE_TEXT_SEARCH}
        containerStyle={styles.field}
        returnKeyType="search"
        autoCorrect={false}
        autoFocus
      />
      <KivList
        pages={pages}
        onRefresh={undefined}
        extraData={selectedLocationList}
        renderItem={({ item }) => (
          <LocationItem
            item={item}
            selected={checkSelected(item, selectedLocationList)}
            onPress={handlers.ON_PRESS_LOCATION_ITEM}
          />
        )}
        ListEmptyComponent={
          <EmptyState type={isSearch ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY} />
        }
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.list}
      />
      <KivButton
        type={BUTTON_TYPE.SOLID}
        color={dynamicColors.azureRadiance}
        style={styles.done}
        onPress={handlers.ON_SUBMIT}
      >
        {t('common.done')}
      </KivButton>
    </View>
  );
});
