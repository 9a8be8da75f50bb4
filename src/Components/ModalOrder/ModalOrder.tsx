/*
 * Draws the orders as radio rows in a bottom panel. It holds no choice of its own: the caller
 * passes the marked key as `value`, gets each press through `onChangeValue`, and has to close the
 * panel itself.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { BottomPanel } from '@/Components/modalKit/BottomPanel';
import { RadioButton } from '@/Components/RadioButton';
import { ORDER_BY_DATA, type ORDER_BY, type OrderOption } from '@/Config/placeOrders';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type ModalOrderProps = {
  isVisible: boolean;
  onCloseModal: () => void;
  /** Called for every press, also on the marked option. */
  onChangeValue: (option: OrderOption) => void;
  /** The option to mark. */
  value?: ORDER_BY;
  /** Offers the orders by distance too. */
  useDistance?: boolean;
};

/** Offers the orders of a list of places. */
export const ModalOrder = withMemo((props: ModalOrderProps) => {
  // `useModalOrder` passes `useDistance` on even when it is undefined and relies on this default.
  const { isVisible, onCloseModal, onChangeValue, value, useDistance = true } = props;
  const { styles } = useStyles();
  // Without the distance, the options that sort by it drop out and the others keep their order. If
  // `value` belongs to one that dropped out, no row is marked.
  const options = ORDER_BY_DATA.filter(({ filterBy }) => useDistance || filterBy !== 'distanceSortType');
  return (
    <BottomPanel isVisible={isVisible} onCloseModal={onCloseModal} title={t('common.order.by')}>
      <View role="radiogroup">
        {options.map((option) => (
          <ButtonPreventDoubleClick
            key={option.key}
            ignoreHitSlop
            accessibilityRole="radio"
            aria-checked={option.key === value}
            style={[styles.option, option.key === value && styles.chosen]}
            onPress={() => onChangeValue(option)}
          >
            <KivText type={TEXT_TYPE.BODY_1} style={styles.label}>
              {t(option.label)}
            </KivText>
            <RadioButton selected={option.key === value} />
          </ButtonPreventDoubleClick>
        ))}
      </View>
    </BottomPanel>
  );
});
