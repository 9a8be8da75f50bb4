import { useOpening } from '@/Components/modalKit/useOpening';
import { useHandlers } from '@/HOOK/useHandlers';

import { ModalDelete, type ModalDeleteProps } from './ModalDelete';

type Props = Omit<ModalDeleteProps, 'isVisible' | 'onCloseModal'> & Partial<ModalDeleteProps>;

/** Lets a screen ask for a confirmation. What `props` give comes before the hook's own. */
export const useModalConfirm = (props: Props) => {
  const { isNeeded, isVisible, open, close } = useOpening();
  const modalConfirmHandlers = useHandlers({ ON_OPEN_MODAL_CONFIRM: open });
  const renderModalConfirm = () =>
    isNeeded && <ModalDelete isVisible={isVisible} onCloseModal={close} {...props} />;
  return { renderModalConfirm, modalConfirmHandlers };
};
