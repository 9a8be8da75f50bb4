/**
 * Keeps what was chosen in a dialog until the dialog has gone, so that it may open the next one. All dialogs
 * of a kind share a slot: the next one to show drops what is still pending.
 */
export const createChoiceSlot = () => {
  let pending: (() => void) | undefined;
  const drop = () => {
    pending = undefined;
  };
  return {
    put(choice: () => void) {
      pending = choice;
    },
    drop,
    run() {
      const choice = pending;
      drop();
      choice?.();
    },
  };
};
