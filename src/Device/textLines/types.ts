import type { PressTextProps } from '../pressText/types';

export type TextLine = { text: string; /** Top of the line within the text. */ y: number };

export type TextWithLinesProps = Omit<PressTextProps, 'onTextLayout'> & {
  /**
   * Called after each layout that breaks the lines in another way, with `numberOfLines` of them at most. Without
   * it nothing is measured.
   */
  onLines?(lines: TextLine[]): void;
  /** The same for callers that only need the number of lines: in a browser that is much less work. */
  onLineCount?(count: number): void;
};
