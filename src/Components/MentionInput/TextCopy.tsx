import { useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { MentionText, type MentionTextProps } from '@/Components/MentionText';
import { useDebounced } from '@/HOOK/useDebounced';
import { withMemo } from '@/HOOK/wrappers/withMemo';

type Props = Required<Pick<MentionTextProps, 'onTextLayout'>> &
  Pick<MentionTextProps, 'measuredLines'> & {
    content: string;
    /** The style of the input, so that both break their lines in the same places. */
    style: StyleProp<TextStyle>;
    /** Room at each side, as the input has it. */
    inset?: number;
    /** While a list stands under the cursor's line: it must not move when the user has stopped typing. */
    isListShown?: boolean;
  };

const styles = StyleSheet.create({
  copy: { position: 'absolute', top: 0, opacity: 0 },
});

/** Milliseconds without typing: longer than the time between two letters, shorter than a pause between words. */
const PAUSE = 250;

/** Breaks a text into lines out of sight. A long one takes a while, so typing never waits for it. */
export const TextCopy = withMemo(({ content, style, inset = 0, isListShown = false, ...measure }: Props) => {
  const [settled, setSettled] = useState(content);
  const settle = useDebounced(setSettled, PAUSE);
  useEffect(() => {
    settle(content);
    if (isListShown) setSettled(content);
  }, [settle, content, isListShown]);
  return (
    <View pointerEvents="none" aria-hidden style={[styles.copy, { left: inset, right: inset }]}>
      <MentionText
        {...measure}
        content={useDeferredValue(settled)}
        disablePress
        selectable={false}
        textStyleProps={style}
        textMentionStyleProps={style}
      />
    </View>
  );
});
