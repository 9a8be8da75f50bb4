import { useRef } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';

import type { FilterValue } from './filterValues';
import { ModalFilter } from './ModalFilter';
import type { FilteringState, ModalFilterRef } from './types';

type Options = {
  onApply?: (filter: FilterValue) => void;
  useDistance?: boolean;
};

/** Lets a screen filter its list of places: draw what `renderModalFilter` gives from the start. */
export const useModalFilter = (options: Options) => {
  const data = useDataToRef(options);
  const modal = useRef<ModalFilterRef>(null);
  const [{ isVisible, ...filteringState }, setState] = useMergingState({
    isVisible: false,
    filtering: false,
    isFree: false,
    is300m: false,
  });
  const { ON_APPLY, ...modalFilterHandler } = useHandlers({
    ON_OPEN_MODAL: () => setState({ isVisible: true }),
    ON_CLOSE_MODAL: () => setState({ isVisible: false }),
    ON_CHANGE_FILTERING: (state: FilteringState) => setState(state),
    ON_FREE: () => modal.current?.onFree(),
    ON_300M: () => modal.current?.on300m(),
    ON_APPLY: (filter: FilterValue) => data.current.onApply?.(filter),
  });
  const renderModalFilter = () => (
    <ModalFilter
      ref={modal}
      isVisible={isVisible}
      onCloseModal={modalFilterHandler.ON_CLOSE_MODAL}
      onChangeFiltering={modalFilterHandler.ON_CHANGE_FILTERING}
      onApply={ON_APPLY}
      useDistance={options.useDistance}
    />
  );
  return { renderModalFilter, modalFilterHandler, ...filteringState };
};
