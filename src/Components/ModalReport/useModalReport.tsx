import { useState } from 'react';

import { lazyDialog } from '@/Components/lazyPart';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';

import type { ModalReportProps } from './types';

const ModalReport = lazyDialog(() => import('.'));

/** Lets a screen open the report form; the form is loaded when it is first needed and then stays. */
export const useModalReport = (props: Omit<ModalReportProps, 'isVisible' | 'onCloseModal'>) => {
  const [{ isVisible }, setState] = useMergingState({ isVisible: false });
  const [isNeeded, setIsNeeded] = useState(false);
  const modalReportHandler = useHandlers({
    ON_OPEN_MODAL() {
      setIsNeeded(true);
      setState({ isVisible: true });
    },
    ON_CLOSE_MODAL: () => setState({ isVisible: false }),
  });

  const renderModalReport = () =>
    isNeeded && (
      <ModalReport {...props} isVisible={isVisible} onCloseModal={modalReportHandler.ON_CLOSE_MODAL} />
    );
  return { renderModalReport, modalReportHandler };
};
