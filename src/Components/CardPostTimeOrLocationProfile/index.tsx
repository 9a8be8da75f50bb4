/*
 * Draws a card for a group of posts, with the cover of one post as its picture and the caller's
 * text as its caption. The post is read from the store by its id, so the card follows changes to
 * that record. What a press opens is left wholly to the caller.
 */
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { PictureShade } from '@/Components/PictureShade';
import { PostCover } from '@/Components/PostCover';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { PostSelectors } from '@/State/Post';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type CardPostTimeOrLocationProfileProps = {
  /** The post that stands for the group. */
  postId: number;
  /** The month or the country. */
  title: string;
  /**
   * Gets no argument, so the caller's function must itself know which group it opens.
   */
  onPress: () => void;
};

/** A month or a country of a profile's posts. */
export const CardPostTimeOrLocationProfile = withMemo((props: CardPostTimeOrLocationProfileProps) => {
  const { postId, title, onPress } = props;
  const { styles } = useStyles();
  const post = useAppSelector(PostSelectors.selectPostById(postId));
  return (
    <ButtonPreventDoubleClick ignoreHitSlop style={styles.card} accessibilityLabel={title} onPress={onPress}>
      <PostCover post={post} />
      <PictureShade style={styles.foot}>
        <KivText type={TEXT_TYPE.HEADING_4} numberOfLines={1} style={styles.title}>
          {title}
        </KivText>
      </PictureShade>
    </ButtonPreventDoubleClick>
  );
});
