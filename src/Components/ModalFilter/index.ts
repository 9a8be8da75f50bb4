export type { FilterValue } from './filterValues';
export { ModalFilter } from './ModalFilter';
export { useModalFilter } from './useModalFilter';
