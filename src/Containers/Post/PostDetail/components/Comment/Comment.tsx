/*
 * Draws a comment, then its loaded replies, with a button at either end of them while more remain
 * on that side. The upper button asks for older replies and the lower one for newer ones.
 */
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { CommentItem } from '../CommentItem';
import type { Props } from '.';
import { useCommentLogic } from './Comment.logic';
import { useStyles } from './styles';

/** A comment, and the replies to it. */
export const CommentView = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  const handlers = useCommentLogic(props);
  const { item, childCommentList, childCommentCount, ...rest } = props;
  // Taken out so that they don't reach the rows: left in rowProps, a loading flag that flips would
  // change the props of every CommentItem.
  const { childCommentLoading, getChildCommentPreviousLoading, getChildComment: _get, ...rowProps } = rest;

  // The double negation turns 0 or undefined into false, which renders nothing; a bare 0 would be
  // rendered as text outside a Text, which React Native refuses.
  const more = (count: number | undefined, isLoading: boolean, onPress: () => void) =>
    !!count &&
    (isLoading ? (
      <Loading isLoading style={styles.spinner} />
    ) : (
      <ButtonPreventDoubleClick ignoreHitSlop style={styles.more} onPress={onPress}>
        <KivText type={TEXT_TYPE.BUTTON_2} color={dynamicColors.azureRadiance} style={styles.moreText}>
          {`${t('comment.rest.child.comment', { count })}...`}
        </KivText>
      </ButtonPreventDoubleClick>
    ));

  return (
    <>
      <CommentItem {...rowProps} item={item} />
      {more(childCommentCount.next, childCommentLoading, handlers.ON_VIEW_MORE_REPLY_COMMENT)}
      {childCommentList.map((reply) => (
        <CommentItem
          {...rowProps}
          key={reply.id}
          item={reply}
          sizeAvatar={26}
          containerStyle={styles.reply}
        />
      ))}
      {more(childCommentCount.prev, getChildCommentPreviousLoading, handlers.ON_LOAD_PREVIOUS)}
    </>
  );
});
