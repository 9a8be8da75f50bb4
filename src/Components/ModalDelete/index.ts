export { useModalConfirm } from './useModalConfirm';
