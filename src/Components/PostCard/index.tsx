import { StyleSheet } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { PostDetailItem, type PostDetailItemProps } from '@/Components/PostDetailItem';
import { CoverableView } from '@/Device/coverable';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { PostSelectors } from '@/State/Post';
import { formatMentionContent } from '@/Utils/textPatterns';

/** A whole post as one button that opens it: nothing in it can be pressed by itself. */
export const PostCard = withMemo(({ containerStyle, callbackPress, ...card }: PostDetailItemProps) => {
  const post = useAppSelector(PostSelectors.selectPostById(card.postId));
  const open = () => {
    navigate(ROUTE_NAME.POST_DETAIL, { id: card.postId });
    callbackPress?.();
  };
  const label = post
    ? [post.creator.name, formatMentionContent(post.content)].filter(Boolean).join(', ')
    : t('post.content.not.show');
  return (
    <ButtonPreventDoubleClick ignoreHitSlop style={containerStyle} accessibilityLabel={label} onPress={open}>
      <CoverableView isCovered style={styles.post}>
        <PostDetailItem {...card} />
      </CoverableView>
    </ButtonPreventDoubleClick>
  );
});

const styles = StyleSheet.create({ post: { pointerEvents: 'none' } });
