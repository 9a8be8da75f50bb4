/*
 * Draws a post as the head of a list whose rows are its comments, with the writing bar below. Data
 * and handlers come from usePostDetailLogic, and the refs it returns go to the list, its frame,
 * the bar and the text field, so that the logic can reach them. Without a post to show, or with a
 * blocked one, EmptyContent takes the place of both the list and the bar.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { Header } from '@/Components/Header';
import { KivList, type KivListRow } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { PostDetailItem } from '@/Components/PostDetailItem';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { CommentRecord } from '@/State/CommentStore';
import { TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { Comment, CommentInput, EmptyContent } from './components';
import { usePostDetailLogic } from './PostDetail.logic';
import { useStyles } from './PostDetail.styles';

/** One post with what people say about it. */
export const PostDetail = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { postId, pages, handlers, commentProps, commentInputRef, ...logic } = usePostDetailLogic(props);
  const { dataPost, holdsRefused, commentCount, getCommentLoading } = props;
  // Built before the early return because both branches show it: the user can go back even when
  // there is no post.
  const header = <Header title={t('common.post')} onGoBack={handlers.ON_GO_BACK} />;

  // What the user wrote when the post had gone already stays in sight.
  if (!postId || (!dataPost && !holdsRefused) || dataPost?.blocked)
    return (
      <View style={styles.screen}>
        {header}
        <EmptyContent
          isLoading={props.loadingPost}
          hasFailed={!dataPost && props.hasPostFailed}
          isOffline={pages.isOffline}
          onRetry={pages.ON_REFRESH}
        />
      </View>
    );

  // Shown only while `next` is above 0; otherwise the list header ends in an 8 high spacer. During
  // a load the spinner replaces the button, so there is nothing to press a second time.
  const older = getCommentLoading ? (
    <Loading isLoading style={styles.spinner} />
  ) : (
    <ButtonPreventDoubleClick ignoreHitSlop style={styles.older} onPress={handlers.ON_LOAD_MORE}>
      <KivText type={TEXT_TYPE.TITLE_1} color={dynamicColors.azureRadiance}>
        {`${t('comment.rest.child.comment', { count: commentCount.next ?? 0 })}...`}
      </KivText>
    </ButtonPreventDoubleClick>
  );
  // The frame is not collapsable because React Native may otherwise flatten a plain layout view on
  // Android, which would leave frameRef without a native view. Handled taps persist, so a button
  // in a row works at the first tap while the keyboard is open.
  return (
    <View style={styles.screen}>
      {header}
      <View ref={logic.frameRef} collapsable={false} style={styles.list}>
        <KivList
          ref={logic.listRef}
          testID="comments"
          pages={pages}
          renderItem={({ item }: KivListRow<CommentRecord>) => <Comment {...commentProps} item={item} />}
          isAnimatedList={false}
          bounces
          scrollEnabled={logic.isFocused}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="interactive"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={handlers.ON_SCROLL}
          ListHeaderComponent={
            <>
              <PostDetailItem postId={postId} showMedia goBack containerStyle={styles.card} />
              {commentCount.next ? older : <View style={styles.headEnd} />}
            </>
          }
          ListEmptyComponent={<KivText style={styles.empty}>{t('common.no.comment.yet')}</KivText>}
          ListFooterComponent={<View style={styles.listEnd} />}
        />
      </View>
      <CommentInput
        ref={commentInputRef}
        inputRef={logic.inputRef}
        postId={postId}
        scrollToTop={handlers.ON_SCROLL_TO_TOP}
        onCreateChildCommentSuccess={handlers.ON_CREATE_CHILD_COMMENT_SUCCESS}
      />
    </View>
  );
});
