import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useRef } from 'react';

/** "Back" calls `onCloseModal`, else `onReject`. */
type Closing =
  | { onCloseModal: () => void; onReject?: () => void }
  | { onCloseModal?: () => void; onReject: () => void };

export type Answers = Closing & {
  onApprove?: () => void;
  /** Neither a press beside the dialog nor a change of the route closes it. */
  backdropDisabled?: boolean;
};

/**
 * With `onCloseModal` a confirmation waits until the dialog has gone, so that what it opens is not covered.
 * Any other answer given meanwhile drops it.
 */
export const usePendingApproval = (answers: Answers) => {
  const latest = useDataToRef(answers);
  const pending = useRef<() => void>(undefined);

  return useHandlers({
    ON_APPROVE() {
      const { onApprove, onCloseModal } = latest.current;
      pending.current = onCloseModal && onApprove;
      if (onCloseModal) onCloseModal();
      else onApprove?.();
    },
    ON_REJECT() {
      pending.current = undefined;
      latest.current.onReject?.();
    },
    ON_BACKDROP(isVisible?: false) {
      const { backdropDisabled, onCloseModal, onReject } = latest.current;
      if (backdropDisabled && isVisible === false) return;
      pending.current = undefined;
      (onCloseModal ?? onReject)?.();
    },
    ON_WILL_SHOW() {
      pending.current = undefined;
    },
    ON_HIDDEN() {
      const approve = pending.current;
      pending.current = undefined;
      approve?.();
    },
  });
};
