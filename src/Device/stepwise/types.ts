export type Stepwise = {
  /** Whether the user goes from one control to the next, by keys or a screen reader, and sees no bar that hides. */
  isInUse(): boolean;
};
