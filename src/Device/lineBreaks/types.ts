import type { TextProps } from 'react-native';

export type LineBreaks = {
  /** For headings: no word stands alone in their last line. */
  balanced: TextProps;
};
