export { withMemo } from './withMemo';
export { withMergingState } from './withMergingState';
export { withPreventDoubleClick } from './withPreventDoubleClick';
