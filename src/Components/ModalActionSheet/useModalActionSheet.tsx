import { useOpening } from '@/Components/modalKit/useOpening';
import { useHandlers } from '@/HOOK/useHandlers';

import { ModalActionSheet, type ModalActionSheetProps } from './ModalActionSheet';

/** Lets a screen offer a menu. What `props` give comes before the hook's own. */
export const useModalActionSheet = (props: Partial<ModalActionSheetProps>) => {
  const { isNeeded, isVisible, open, close } = useOpening();
  const modalActionSheetHandlers = useHandlers({ ON_OPEN_MODAL_ACTION_SHEET: open });
  const renderModalActionSheet = () =>
    isNeeded && <ModalActionSheet isVisible={isVisible} onCloseModal={close} {...props} />;
  return { renderModalActionSheet, modalActionSheetHandlers };
};
