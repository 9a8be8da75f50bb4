import { useState } from 'react';
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { useModalFilter } from '@/Components/ModalFilter';
import { useModalOrder } from '@/Components/ModalOrder';
import { ORDER_BY } from '@/Config/placeOrders';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { t } from '@/Locales';
import type { PlaceSearchChoice } from '@/State/placeSearch';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({
  buttons: { flexDirection: 'row', columnGap: 8 },
  button: { width: 34, height: 34, paddingHorizontal: 0, paddingVertical: 0, borderWidth: 0 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: Colors.crimson,
  },
});

/** Two buttons with which the user filters and orders the places of a region; `choice` goes with each request. */
export const usePlaceChoice = () => {
  const { styles, dynamicColors, isDarkMode } = useStyles();
  const [choice, setChoice] = useState<PlaceSearchChoice>({});
  const filter = useModalFilter({
    useDistance: false,
    onApply: (chosen) => setChoice((former) => ({ ...former, filter: chosen })),
  });
  const order = useModalOrder({
    useDistance: false,
    defaultOrder: ORDER_BY.PRICE_ASC,
    onChangeValue: (chosen) => setChoice((former) => ({ ...former, order: chosen })),
  });
  const look = {
    type: BUTTON_TYPE.SOLID_SMALL,
    isOnlyIcon: true,
    color: isDarkMode ? Colors.tundora : Colors.placeholder,
    textColor: dynamicColors.black,
    style: styles.button,
  };
  const renderButtons = () => (
    <View style={styles.buttons}>
      <View>
        <KivButton
          {...look}
          icon="filter-outline"
          accessibilityLabel={t('common.filter')}
          onPress={filter.modalFilterHandler.ON_OPEN_MODAL}
        />
        {filter.filtering && <View style={styles.dot} pointerEvents="none" />}
      </View>
      <KivButton
        {...look}
        icon="sort"
        accessibilityLabel={t('common.order.by')}
        onPress={order.modalOrderHandler.ON_OPEN_MODAL}
      />
    </View>
  );
  const renderModals = () => (
    <>
      {filter.renderModalFilter()}
      {order.renderModalOrder()}
    </>
  );
  return { choice, renderButtons, renderModals };
};
