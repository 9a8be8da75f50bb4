import { useImperativeHandle, useState, type Ref } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';

export type FocusChangeTextRef = { setText: (text: string) => void };

type Props = { ref?: Ref<FocusChangeTextRef>; text?: string; style?: StyleProp<TextStyle> };

/** A text that changes many times a second: its owner replaces it without being drawn again. */
export const FocusChangeText = withMemo(({ ref, text = '', style }: Props) => {
  const [shown, setText] = useState(text);
  const [lastGiven, setLastGiven] = useState(text);
  if (text !== lastGiven) {
    setLastGiven(text);
    setText(text);
  }
  useImperativeHandle(ref, () => ({ setText }), []);
  return <KivText style={style}>{shown}</KivText>;
});
