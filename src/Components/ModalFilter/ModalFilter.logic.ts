/*
 * Keeps the filter applied last in `finalValue`, apart from the working values that the sliders
 * show. Applying merges into the first, shows it and tells the owner; hiding the panel writes it
 * back over the second, so moves that were not applied are lost. The switches offered through the
 * ref apply at once, without the panel.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';

import { getPriceRange } from '@/Components/PriceSlider/priceRange';
import { MAX_FILTER_DISTANCE } from '@/Config/filters';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';

import { checkIsFiltering, getNoFilter, toCurrency, toFilterValue, type ChosenFilter } from './filterValues';
import type { ModalFilterProps } from './types';
import { useFilterSliders } from './useFilterSliders';

/** Kilometres. */
const NEAR = 0.3;

/** While the panel is closed, the working values that its sliders begin with are those applied last. */
export const useModalFilterHandler = (props: ModalFilterProps, reference: ModalFilterProps['ref']) => {
  const currency = useAppSelector(GeneralInformationSelectors.selectCurrencyCodeSetting);
  // A ref rather than state, so that `apply` can change it and pass it on within the same call.
  const finalValue = useRef(getNoFilter(currency));
  const [state, setState] = useMergingState({ filtering: false, isFree: false, is300m: false });
  const { filtering, isFree, is300m } = state;
  const data = useDataToRef({ ...props, currency });
  const sliders = useFilterSliders(getNoFilter(currency));

  // Brings sliders and flags in line with the applied filter. A distance of 0.3 sets `is300m`; a
  // price from 0 to 0 sets `isFree`.
  const showFinalValue = () => {
    const applied = finalValue.current;
    sliders.write(applied);
    setState({
      filtering: checkIsFiltering(applied),
      isFree: applied.minPrice === 0 && applied.maxPrice === 0,
      is300m: applied.distance === NEAR,
    });
  };
  // Fields that are not given keep their applied values. The ref is set first, since both calls
  // below read it.
  const apply = (filter: Partial<ChosenFilter>) => {
    finalValue.current = { ...finalValue.current, ...filter };
    showFinalValue();
    data.current.onApply(toFilterValue(finalValue.current));
  };

  // Runs on mount and whenever the currency changes. The owner is not told to apply anything.
  useEffect(() => {
    finalValue.current = toCurrency(finalValue.current, currency);
    showFinalValue();
    // oxlint-disable-next-line react/exhaustive-deps -- nothing else may take back what the sliders show
  }, [currency]);

  const handlers = useHandlers({
    ON_MODAL_HIDE: showFinalValue,
    ON_APPLY() {
      // Has to come before closing, because hiding puts `finalValue` back on the sliders.
      apply(sliders.read());
      data.current.onCloseModal();
    },
    /** Nothing is applied yet. */
    ON_RESET() {
      // `finalValue` stays as it was, so closing without applying brings the old limits back.
      sliders.reset();
      setState({ filtering: false });
    },
    ON_CHANGE: () =>
      setState({ filtering: checkIsFiltering({ ...sliders.read(), currency: data.current.currency }) }),
  });

  useImperativeHandle(reference, () => ({
    onFree() {
      // Pressed again, the switch lifts the limit: from 0 to 0 it goes to 0 up to the top of the
      // currency's price range.
      const wasFree = finalValue.current.maxPrice === 0;
      apply({ minPrice: 0, maxPrice: wasFree ? getPriceRange(data.current.currency).max : 0 });
    },
    on300m() {
      apply({ distance: finalValue.current.distance === NEAR ? MAX_FILTER_DISTANCE : NEAR });
    },
  }));

  // Reports the flags after mounting and then only when one of them changes.
  useEffect(() => {
    data.current.onChangeFiltering({ filtering, isFree, is300m });
  }, [data, filtering, isFree, is300m]);

  return { sliders, filtering, handlers };
};
