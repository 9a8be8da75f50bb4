export type { FilterValue } from './filterValues';
export { ModalFilter } from './ModalFilter';
export type { ModalFilterProps, ModalFilterRef } from './types';
export { useModalFilter } from './useModalFilter';
