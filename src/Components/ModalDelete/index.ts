export { ModalDelete as default } from './ModalDelete';
export { useModalConfirm } from './useModalConfirm';
