import type { TextProps, TextStyle } from 'react-native';

import type { LineBreaks } from './types';

// `textWrap` itself would undo what keeps a text on one line.
const wrap = (textWrapStyle: string): TextProps => ({ style: { textWrapStyle } as TextStyle });

export const lineBreaks: LineBreaks = { plain: wrap('pretty'), balanced: wrap('balance') };
