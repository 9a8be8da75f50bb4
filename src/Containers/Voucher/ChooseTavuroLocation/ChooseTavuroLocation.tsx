import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CheckBox } from '@/Components/CheckBox';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getIconLocation } from '@/State/Location';
import { Colors, Size, Styles, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { ChoicePage } from '../components/ChoicePage';
import type { SystemPlace } from '../types';
import { checkSelected, useChooseTavuroLocationLogic } from './ChooseTavuroLocation.logic';

const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 56,
    marginHorizontal: 12,
    borderBottomWidth: 1,
    borderColor: Colors.black005,
  },
  icon: { ...Styles.circle(26), ...Styles.contentCenter, borderWidth: 1 },
  texts: { flex: 1, rowGap: 2 },
});

type RowProps = { item: SystemPlace; selected: boolean; onPress: (item: SystemPlace) => void };

const LocationItem = withMemo(({ item, selected, onPress }: RowProps) => {
  const { styles, dynamicColors } = useStyles();
  const { name, color } = getIconLocation(item.locationType);
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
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
  const { selectedLocationList, isSearch, pages, handlers } = useChooseTavuroLocationLogic(props);
  return (
    <ChoicePage
      title={t('voucher.search.location')}
      isSearch={isSearch}
      emptyText={t('voucher.search.location.hint')}
      onChangeText={handlers.ON_CHANGE_TEXT_SEARCH}
      autoFocus
      submitText={t('common.done')}
      onSubmit={handlers.ON_SUBMIT}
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
    />
  );
});
