/*
 * Keeps a filter twice: the applied one in a ref, the working one in the shared values of the
 * sliders. ON_APPLY and the shortcuts go through `apply`, which merges the change, copies the
 * result to the sliders and the state, and then tells the screen. When the panel has hidden or the
 * currency has changed, the applied filter overwrites the working one, so a cancelled change is
 * forgotten.
 */
import { useEffect, useRef } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { getPriceRange } from '@/Components/PriceSlider/priceRange';
import { MAX_FILTER_DISTANCE } from '@/Config/filters';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';

import {
  checkIsFiltering,
  getNoFilter,
  toCurrency,
  toFilterValue,
  type ChosenFilter,
  type FilterValue,
} from './filterValues';
import { ModalFilter } from './ModalFilter';
import { useFilterSliders } from './useFilterSliders';

type Options = {
  onApply?: (filter: FilterValue) => void;
  /** Offers the distance too. */
  useDistance?: boolean;
};

/** Kilometres. */
const NEAR = 0.3;

/** Lets a screen filter its list of places, by a panel and by shortcuts that apply themselves at once. */
export const useModalFilter = (options: Options) => {
  const currency = useAppSelector(GeneralInformationSelectors.selectCurrencyCodeSetting);
  const { isNeeded, isVisible, open, close } = useOpening();
  // Only the filter of the first render counts here; the effect below takes over a later currency.
  const applied = useRef(getNoFilter(currency));
  const sliders = useFilterSliders(getNoFilter(currency));
  const [state, setState] = useMergingState({ filtering: false, isFree: false, is300m: false });
  const data = useDataToRef({ ...options, currency });

  const { showApplied, apply, ...handlers } = useHandlers({
    /** The sliders begin with it the next time. */
    showApplied() {
      const { minPrice, maxPrice, distance } = applied.current;
      sliders.write(applied.current);
      setState({
        filtering: checkIsFiltering(applied.current),
        isFree: minPrice === 0 && maxPrice === 0,
        is300m: distance === NEAR,
      });
    },
    // Merging lets a shortcut for the price leave distance and score as they were. What the
    // sliders give has no currency, so the applied one stays.
    apply(filter: Partial<ChosenFilter>) {
      applied.current = { ...applied.current, ...filter };
      showApplied();
      data.current.onApply?.(toFilterValue(applied.current));
    },
    ON_OPEN_MODAL: open,
    ON_CLOSE_MODAL: close,
    ON_FREE() {
      // A top of 0 means free places only. A second press sets the top to the maximum of the
      // currency, which limits nothing; an earlier price range does not come back.
      const wasFree = applied.current.maxPrice === 0;
      apply({ minPrice: 0, maxPrice: wasFree ? getPriceRange(data.current.currency).max : 0 });
    },
    // From 5 km, one press gives 0.3 and the next gives the maximum, not 5 again.
    ON_300M: () => apply({ distance: applied.current.distance === NEAR ? MAX_FILTER_DISTANCE : NEAR }),
    ON_CHANGE(changed: Partial<ChosenFilter>) {
      const { currency: code } = data.current;
      // Only `filtering` follows the sliders while they move; `isFree` and `is300m` go on
      // describing the applied filter.
      setState({ filtering: checkIsFiltering({ ...sliders.read(), ...changed, currency: code }) });
    },
    /** Nothing is applied yet. */
    ON_RESET() {
      sliders.reset();
      setState({ filtering: false });
    },
    ON_APPLY() {
      apply(sliders.read());
      close();
    },
  });
  useEffect(() => {
    applied.current = toCurrency(applied.current, currency);
    showApplied();
  }, [currency, showApplied]);

  const renderModalFilter = () =>
    isNeeded && (
      <ModalFilter
        isVisible={isVisible}
        onModalHide={showApplied}
        sliders={sliders}
        useDistance={options.useDistance ?? true}
        filtering={state.filtering}
        onChange={handlers.ON_CHANGE}
        onReset={handlers.ON_RESET}
        onCancel={close}
        onApply={handlers.ON_APPLY}
      />
    );
  return { renderModalFilter, modalFilterHandler: handlers, ...state };
};
