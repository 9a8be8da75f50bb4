import type { TextProps, TextStyle } from 'react-native';

import type { LineBreaks } from './types';

const wrap = (textWrap: string): TextProps => ({ style: { textWrap } as TextStyle });

export const lineBreaks: LineBreaks = { plain: wrap('pretty'), balanced: wrap('balance') };
