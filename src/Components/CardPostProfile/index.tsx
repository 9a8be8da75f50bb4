import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { isClosed, PostCover } from '@/Components/PostCover';
import { POST_LIST_TYPE, POST_TYPE } from '@/Config/posts';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { formatPostProfile, PostSelectors } from '@/State/Post';
import { formatDate } from '@/Utils/dates';
import { formatMentionContent } from '@/Utils/textPatterns';

import { KindBadge } from './KindBadge';
import { useStyles } from './styles';

type CardPostProfileProps = {
  id: number;
  /** As the list knows it. */
  createdAt?: string;
  /** In the grid of all posts, where a press goes on with the posts from this one on. */
  isTabAll?: boolean;
  /** Whose profile it is. */
  userId?: number;
};

/** A post as one of three tiles in a row of a profile. */
export const CardPostProfile = withMemo((props: CardPostProfileProps) => {
  const { id, isTabAll = false, userId } = props;
  const { styles } = useStyles();
  const post = useAppSelector(PostSelectors.selectPostById(id));
  const card = formatPostProfile(post);
  const createdAt = card.createdAt ?? props.createdAt;
  // A shared post whose author is gone belongs to nobody who could show it.
  const isHidden = isClosed(post) || (post?.postType === POST_TYPE.SHARED && !post.sourcePost?.creator.id);

  const open = () =>
    isTabAll
      ? push(ROUTE_NAME.POST_LIST, { type: POST_LIST_TYPE.PROFILE_POST_ALL, createdAt, userId })
      : push(ROUTE_NAME.POST_DETAIL, { id });

  const label = isHidden ? t('post.content.not.show') : formatMentionContent(card.content);
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      style={styles.tile}
      accessibilityLabel={[label, formatDate(createdAt)].filter(Boolean).join(', ')}
      onPress={open}
    >
      <PostCover post={post} isHidden={isHidden} isSmall />
      <KindBadge {...card} />
    </ButtonPreventDoubleClick>
  );
});
