import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { useModalFilter, type FilterValue } from '@/Components/ModalFilter';
import { useModalOrder } from '@/Components/ModalOrder';
import { Sideways } from '@/Components/Sideways';
import { ORDER_JSON, type OrderOption } from '@/Config/placeOrders';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size } from '@/Themes';

import { Chip } from './Chip';
import { useStyles } from './styles';

type FilterToolProps = {
  /** Gets the chosen order: the list sorts by the field `filterBy` in the direction `value`. */
  onChangeOrder?: (order: OrderOption) => void;
  onChangeFilter?: (filter: FilterValue) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The bar over a list of places with which the user orders and filters it. */
export const FilterTool = withMemo((props: FilterToolProps) => {
  const { styles, dynamicColors } = useStyles();
  const { renderModalOrder, modalOrderHandler, value } = useModalOrder({
    onChangeValue: props.onChangeOrder,
  });
  const { renderModalFilter, modalFilterHandler, filtering, isFree, is300m } = useModalFilter({
    onApply: props.onChangeFilter,
  });
  const order = ORDER_JSON[value];
  const iconProps = { size: Size.width18, color: dynamicColors.black, style: styles.icon };

  return (
    <View style={[styles.bar, props.containerStyle]}>
      <Sideways>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          <Chip
            label={`${t('common.order.by')} ${t(order.label).toLowerCase()}`}
            onPress={modalOrderHandler.ON_OPEN_MODAL}
          >
            <KivIcon name={order.icon} {...iconProps} />
          </Chip>
          <Chip label={t('common.filter')} onPress={modalFilterHandler.ON_OPEN_MODAL}>
            <KivIcon name="filter-outline" {...iconProps} />
            {filtering && <View testID="filter-dot" style={styles.dot} />}
          </Chip>
          <Chip label={t('common.free')} isOn={isFree} onPress={modalFilterHandler.ON_FREE} />
          <Chip label="300m" isOn={is300m} onPress={modalFilterHandler.ON_300M} />
        </ScrollView>
      </Sideways>
      {renderModalOrder()}
      {renderModalFilter()}
    </View>
  );
});
