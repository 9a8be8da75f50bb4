import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ParsedParts } from '@/Components/KivText/ParsedParts';
import { getReadableStyle } from '@/Components/KivText/readableStyle';
import type { Part } from '@/Components/mentionKit';
import { colourRules, LINK_COLOR_RULES } from '@/Components/MentionText/linkRules';
import type { MentionLook } from '@/Components/MentionText/types';
import { MENTION_TYPE } from '@/Config/posts';
import { useIsDarkMode } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';

type Props = Omit<MentionLook, 'textStyleProps'> & { parts: readonly Part[] };

/** Memoised, so that only the piece that changes is searched for links while somebody types a long text. */
const PlainPart = withMemo(ParsedParts);

/**
 * The text in an input: mentions and links have colours, but the letters of the rest, or the cursor would
 * stand beside the place where a browser puts it.
 */
export const ColouredParts = (props: Props) => {
  const { parts, textMentionStyleProps, colorMentionUser, colorMentionLocation } = props;
  const isDark = useIsDarkMode();
  const linkRules = useMemo(() => colourRules(LINK_COLOR_RULES, colorMentionUser), [colorMentionUser]);
  const { backgroundColor, textDecorationLine } = StyleSheet.flatten(textMentionStyleProps) ?? {};
  return parts.map(({ text, data, partType }, index) => {
    if (!data) {
      // oxlint-disable-next-line react/no-array-index-key -- a piece is known by its place alone
      return <PlainPart key={index} text={text} parse={linkRules} isDark={isDark} />;
    }
    const color = partType?.type === MENTION_TYPE.USER ? colorMentionUser : colorMentionLocation;
    return (
      <Text
        // oxlint-disable-next-line react/no-array-index-key -- as above
        key={index}
        allowFontScaling={false}
        style={[
          { backgroundColor, textDecorationLine },
          getReadableStyle([partType?.textStyle, !!color && { color }], isDark),
        ]}
      >
        {text}
      </Text>
    );
  });
};
