import type { Ref } from 'react';

import type { FilterValue } from './filterValues';

/** What a screen shows of its filter. */
export type FilteringState = {
  /** Anything is filtered at all. */
  filtering: boolean;
  isFree: boolean;
  is300m: boolean;
};

/** The shortcuts: each call turns one on or off and applies it at once. */
export type ModalFilterRef = { onFree: () => void; on300m: () => void };

export type ModalFilterProps = {
  ref?: Ref<ModalFilterRef>;
  isVisible: boolean;
  onCloseModal: () => void;
  onApply: (filter: FilterValue) => void;
  onChangeFiltering: (state: FilteringState) => void;
  /** Offers the distance too. */
  useDistance?: boolean;
};
