/** Files by the family names that styles use. */
export type FontFiles = Record<string, number>;

export type Fonts = {
  /** Loads what the first screen needs; true when it can be drawn, also when a file could not be loaded. */
  useFirst(files: FontFiles): boolean;
  /** Makes fonts known that the first screen can do without. */
  add(files: FontFiles): void;
};
