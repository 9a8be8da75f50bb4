import { lazyDialog } from '@/Components/lazyPart';
import { useOpening } from '@/Components/modalKit/useOpening';
import { useHandlers } from '@/HOOK/useHandlers';
import { RequireLoginService } from '@/Navigation/service';

import type { ModalReportProps } from './types';

const ModalReport = lazyDialog(() => import('.'));

/** Lets a screen open the report form. Guests are asked to sign in before they write one. */
export const useModalReport = (props: Omit<ModalReportProps, 'isVisible' | 'onCloseModal'>) => {
  const { isNeeded, isVisible, open, close } = useOpening();
  const modalReportHandler = useHandlers({
    ON_OPEN_MODAL: () => void RequireLoginService.handle(open)(),
    ON_CLOSE_MODAL: close,
  });
  const renderModalReport = () =>
    isNeeded && <ModalReport {...props} isVisible={isVisible} onCloseModal={close} />;
  return { renderModalReport, modalReportHandler };
};
