import { useEffect, useRef, useState } from 'react';

import { keyboard } from '@/Device/keyboard';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useModalEvent } from '@/HOOK/useModalEvent';
import { noteOpening } from '@/Navigation/service';

import { Layer } from './Layer';
import { ModalView, type ModalLook } from './ModalView';

export type ModalProps = ModalLook & {
  isVisible: boolean;
  /**
   * Must hide the modal. Called for a press beside the content, for the system's "back", and with false when
   * the route changes.
   */
  onBackdropPress: (visible?: false) => void;
  /** A press beside the content does nothing; "back" still closes. */
  backdropDisabled?: boolean;
  onModalWillShow?: () => void;
  /** Called once for each showing, when the modal is gone; also when its owner goes away with it. */
  onModalHide?: () => void;
};

/** A dialog or sheet above the app. Its content is drawn from its showing until it has hidden. */
export function Modal(props: ModalProps) {
  const { isVisible, onBackdropPress, backdropDisabled, onModalWillShow, onModalHide, ...look } = props;
  const { avoidKeyboard } = look;
  const latest = useDataToRef({ isVisible, avoidKeyboard, onBackdropPress, onModalWillShow, onModalHide });
  const [isDrawn, setIsDrawn] = useState(false);
  const isShown = useRef(false);
  if (isVisible && !isDrawn) setIsDrawn(true);

  const [{ close, reportHidden, afterHiding }] = useState(() => {
    const reportHidden = () => {
      if (!isShown.current) return;
      isShown.current = false;
      latest.current.onModalHide?.();
    };
    return {
      close: () => latest.current.onBackdropPress(),
      reportHidden,
      afterHiding() {
        // Opened again in the moment between the end of the motion and this call.
        if (latest.current.isVisible) return;
        setIsDrawn(false);
        reportHidden();
      },
    };
  });

  useModalEvent(isVisible, onBackdropPress);
  useEffect(() => {
    if (!isVisible) return;
    isShown.current = true;
    noteOpening();
    // It would lie over the buttons of whatever does not make room for it.
    if (!latest.current.avoidKeyboard && keyboard.isOpen()) keyboard.dismiss();
    latest.current.onModalWillShow?.();
    return lifecycle.onBack(() => {
      close();
      return true;
    });
  }, [isVisible, latest, close]);
  useEffect(() => reportHidden, [reportHidden]);

  if (!isDrawn) return null;
  return (
    <Layer isOpen={isVisible}>
      <ModalView
        {...look}
        isVisible={isVisible}
        onBackdrop={backdropDisabled ? undefined : close}
        onHidden={afterHiding}
      />
    </Layer>
  );
}

export { LayerHost } from './LayerHost';
