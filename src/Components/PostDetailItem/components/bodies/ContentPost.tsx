/*
 * Renders a post's text in one of two forms: plain, or large and centred on a square background.
 * It starts with the background if there is one and falls back when MentionText calls
 * onHideBackground, which stores the text and so renders again in plain form.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { MentionText } from '@/Components/MentionText';
import { MAX_LINES_TEXT } from '@/Config/postLimits';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { PostBackground } from '@/State/Post';

import { useStyles } from './styles';

type ContentPostProps = {
  content?: string;
  backgroundPost?: Partial<PostBackground>;
  hideBackground?: boolean;
};

/** Lines of a text that has something else below it. */
const FEW_LINES = 3;

/** The text of a post: centred on its background as long as it fits there, else plain. */
export const ContentPost = withMemo((props: ContentPostProps) => {
  const { content = '', backgroundPost = {}, hideBackground = false } = props;
  const { url, color, colorMentionUser, colorMentionLocation } = backgroundPost;
  const { styles } = useStyles();
  // Keeps the text that did not fit instead of a flag, so another text gets its own try on the
  // background without a reset.
  const [tooLong, setTooLong] = useState<string>();
  const isPlain = hideBackground || !url || tooLong === content;

  // Without a text this leaves an empty view whose bottom margin of 12 still parts its neighbours.
  // A text that fell back from the background gets MAX_LINES_TEXT, since hideBackground is false
  // there.
  if (isPlain)
    return (
      <View style={[styles.plain, !!content && styles.inset]}>
        {!!content && (
          <MentionText
            content={content}
            numberOfLines={hideBackground ? FEW_LINES : MAX_LINES_TEXT}
            textStyleProps={styles.plainText}
          />
        )}
      </View>
    );
  return (
    <View style={styles.square}>
      <KivImage source={url} style={styles.background} />
      <MentionText
        content={content}
        numberOfLines={MAX_LINES_TEXT}
        hideShowMore
        onHideBackground={() => setTooLong(content)}
        textStyleProps={[styles.largeText, !!color && { color }]}
        textMentionStyleProps={styles.largeText}
        colorMentionUser={colorMentionUser ?? undefined}
        colorMentionLocation={colorMentionLocation ?? undefined}
      />
    </View>
  );
});
