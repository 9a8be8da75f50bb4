import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CheckBox } from '@/Components/CheckBox';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size, Styles } from '@/Themes';

import type { Props } from '.';
import { ChoicePage } from '../components/ChoicePage';
import { useChooseAreaLogic } from './ChooseArea.logic';

const useStyles = getStylesHook({
  line: { flexDirection: 'row', alignItems: 'center' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 48, paddingLeft: 12 },
  name: { flex: 1 },
  other: { ...Styles.square(48), ...Styles.contentCenter },
});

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
        ignoreHitSlop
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
  const { allowChooseCountry, country, areaList, isSelectedCountry, ...logic } = useChooseAreaLogic(props);
  const { textSearch, pages, handlers } = logic;
  return (
    <ChoicePage
      title={t('common.choose.area')}
      isSearch={!!textSearch}
      onChangeText={handlers.ON_CHANGE_TEXT}
      submitText={t('common.apply')}
      onSubmit={handlers.ON_SUBMIT}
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
    />
  );
});
