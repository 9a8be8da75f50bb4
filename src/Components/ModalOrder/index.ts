export { ORDER_JSON } from '@/Config/placeOrders';
export { ModalOrder, type ModalOrderProps } from './ModalOrder';
export { useModalOrder } from './useModalOrder';
