type Focusable = { focus?: (options: { preventScroll: boolean }) => void };

/** Moves the keyboard's focus to a pressable, where the system has one. */
export const focusOn = (pressable: unknown) =>
  (pressable as Focusable | null)?.focus?.({ preventScroll: true });
