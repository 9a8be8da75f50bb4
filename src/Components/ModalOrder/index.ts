export { ORDER_JSON } from '@/Config/placeOrders';
export { ModalOrder } from './ModalOrder';
export { useModalOrder } from './useModalOrder';
