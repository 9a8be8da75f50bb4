import type { TextStyle } from 'react-native';

import type { LineBreaks } from './types';

export const lineBreaks: LineBreaks = {
  balanced: { style: { textWrap: 'balance' } as TextStyle },
};
