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
import { TouchableScale } from '@/Components/TouchableScale';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Device, Size, Styles } from '@/Themes';

import type { Props } from '.';
import { useChooseAreaLogic } from './ChooseArea.logic';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 12 },
  list: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 48, paddingLeft: 16 },
  name: { flex: 1 },
  other: { ...Styles.square(48), ...Styles.contentCenter },
  apply: { marginHorizontal: 12, marginTop: 8, _marginBottom: Device.BOTTOM_BAR_HEIGHT + Size.width20 },
}));

type RowProps = {
  name?: string | null;
  selected: boolean;
  onPress: () => void;
  onChangeCountry?: () => void;
};

const AreaItem = withMemo(({ name, selected, onPress, onChangeCountry }: RowProps) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.line}>
      <ButtonPreventDoubleClick
        style={styles.row}
        accessibilityRole="checkbox"
        aria-checked={selected}
        onPress={onPress}
      >
        <CheckBox selected={selected} />
        <KivText style={styles.name}>{name}</KivText>
      </ButtonPreventDoubleClick>
      {onChangeCountry && (
        <TouchableScale
          style={styles.other}
          accessibilityLabel={t('common.choose.country')}
          onPress={onChangeCountry}
        >
          <KivIcon name="next" size={Size.width18} color={dynamicColors.gray} />
        </TouchableScale>
      )}
    </View>
  );
});

/** Lets the user choose areas of a country, or all of it. */
export const ChooseAreaScreen = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { allowChooseCountry, country, areaList, isSelectedCountry, ...logic } = useChooseAreaLogic(props);
  const { textSearch, pages, handlers } = logic;
  return (
    <View style={styles.screen}>
      <Header title={t('common.choose.area')} />
      <KivInputSearch
        placeholder={t('common.enter.keyword')}
        onChangeText={handlers.ON_CHANGE_TEXT}
        containerStyle={styles.field}
        returnKeyType="search"
        autoCorrect={false}
      />
      <KivList
        pages={pages}
        extraData={areaList}
        ListHeaderComponent={
          allowChooseCountry ? (
            <AreaItem
              name={country?.name}
              selected={isSelectedCountry}
              onPress={handlers.ON_SELECT_COUNTRY}
              onChangeCountry={handlers.ON_CHOOSE_COUNTRY}
            />
          ) : undefined
        }
        renderItem={({ item }) => (
          <AreaItem
            name={item.name}
            selected={areaList.some(({ id }) => id === item.id)}
            onPress={() => handlers.ON_PRESS_AREA(item)}
          />
        )}
        ListEmptyComponent={
          <EmptyState type={textSearch ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY} />
        }
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.list}
      />
      <KivButton
        type={BUTTON_TYPE.SOLID}
        color={dynamicColors.azureRadiance}
        style={styles.apply}
        onPress={handlers.ON_SUBMIT}
      >
        {t('common.apply')}
      </KivButton>
    </View>
  );
});
