import type { TextProps } from 'react-native';

export type LineBreaks = {
  /** No word stands alone in the last line. */
  plain: TextProps;
  /** For headings and names: all lines are about as long as each other. */
  balanced: TextProps;
};
