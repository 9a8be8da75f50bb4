export { ModalActionSheet } from './ModalActionSheet';
export { ACTION_TYPE, OPTIONS_DEFAULT, type ActionOption } from './types';
export { useModalActionSheet } from './useModalActionSheet';
