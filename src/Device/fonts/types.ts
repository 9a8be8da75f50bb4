export type Fonts = {
  /** Makes fonts known that the first screen can do without: files by the family names that styles use. */
  add(files: Record<string, number>): void;
};
