/*
 * Holds the chosen order and the opening of the panel for a screen. A press on an option marks it,
 * closes the panel and then tells the screen, also when that option was marked already.
 */
import { useState } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { ORDER_BY, type OrderOption } from '@/Config/placeOrders';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';

import { ModalOrder } from './ModalOrder';

type Options = {
  onChangeValue?: (option: OrderOption) => void;
  useDistance?: boolean;
  /** Marked until the user chooses; nobody is told of it. */
  defaultOrder?: ORDER_BY;
};

/** Lets a screen offer the orders of its list of places. */
export const useModalOrder = (options: Options = {}) => {
  const { useDistance, defaultOrder = ORDER_BY.DISTANCE_ASC } = options;
  // The handler reads `onChangeValue` from here when it runs, so a screen may pass a new function
  // at each render.
  const data = useDataToRef(options);
  const { isNeeded, isVisible, open, close } = useOpening();
  // Only the first `defaultOrder` counts; a different one in a later render changes nothing.
  const [value, setValue] = useState<ORDER_BY>(defaultOrder);
  const modalOrderHandler = useHandlers({
    ON_OPEN_MODAL: open,
    ON_CLOSE_MODAL: close,
    ON_CHANGE_VALUE(option: OrderOption) {
      setValue(option.key);
      close();
      data.current.onChangeValue?.(option);
    },
  });
  const renderModalOrder = () =>
    isNeeded && (
      <ModalOrder
        isVisible={isVisible}
        onCloseModal={close}
        value={value}
        onChangeValue={modalOrderHandler.ON_CHANGE_VALUE}
        useDistance={useDistance}
      />
    );
  return { renderModalOrder, modalOrderHandler, value };
};
