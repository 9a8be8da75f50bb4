import { useRef, useState } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { ErrorCode } from '@/Config/errorCodes';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { noteScreen } from '@/Navigation/service';
import { showErrorMessage } from '@/Utils/flashMessage';
import {
  checkPermissionAndGetMyCoordinate,
  type MyCoordinate,
  type MyCoordinateOptions,
} from '@/Utils/position';

import { ModalAskLocationPermission } from '.';

/** For a press that needs to know where the user is. It says why that cannot be told, or how to allow it. */
export const useMyPosition = () => {
  const question = useOpening();
  const isBusy = useRef(false);
  const [isLocating, setLocating] = useState(false);
  const { withMyPosition } = useHandlers({
    /** Calls `go` while the user still looks at the same screen. */
    async withMyPosition(go: (position: MyCoordinate) => unknown, options?: MyCoordinateOptions) {
      if (isBusy.current) return;
      const isStillHere = noteScreen();
      isBusy.current = true;
      setLocating(true);
      try {
        const found = await checkPermissionAndGetMyCoordinate({ options });
        if (isStillHere()) await go(found);
      } catch (error) {
        if (!isStillHere()) return;
        if ((error as Error).message === ErrorCode.PERMISSION_DENIED) question.open();
        else showErrorMessage({ message: t('errors.location.unavailable') });
      } finally {
        isBusy.current = false;
        setLocating(false);
      }
    },
  });
  const renderPermissionQuestion = () =>
    question.isNeeded && (
      <ModalAskLocationPermission isVisible={question.isVisible} onCloseModal={question.close} />
    );
  return { isLocating, withMyPosition, renderPermissionQuestion };
};
