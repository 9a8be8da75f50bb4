import { useDeferredValue } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { MentionText, type MentionTextProps } from '@/Components/MentionText';
import { withMemo } from '@/HOOK/wrappers/withMemo';

type Props = Required<Pick<MentionTextProps, 'onTextLayout'>> &
  Pick<MentionTextProps, 'measuredLines'> & {
    content: string;
    /** That of the input. */
    style: StyleProp<TextStyle>;
    /** Room at each side, as the input has it. */
    inset?: number;
  };

const styles = StyleSheet.create({
  copy: { position: 'absolute', top: 0, opacity: 0 },
});

/** A text is broken into lines out of sight, a moment after the letters show: typing never waits for it. */
export const TextCopy = withMemo(({ content, style, inset = 0, ...measure }: Props) => (
  <View pointerEvents="none" aria-hidden style={[styles.copy, { left: inset, right: inset }]}>
    <MentionText
      {...measure}
      content={useDeferredValue(content)}
      disablePress
      selectable={false}
      textStyleProps={style}
      textMentionStyleProps={style}
    />
  </View>
));
