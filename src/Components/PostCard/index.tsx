/*
 * Shows a post from the store as a single button. The post is drawn first and covered, and a
 * see-through button of the same size lies on top to take the presses. As the two are siblings,
 * the pressed state passes through this component to dim the post.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { PostDetailItem, type PostDetailItemProps } from '@/Components/PostDetailItem';
import { CoverableView } from '@/Device/coverable';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { PostSelectors } from '@/State/Post';
import { formatMentionContent } from '@/Utils/textPatterns';

/** A whole post as one button that opens it: nothing in it can be pressed by itself. */
export const PostCard = withMemo(({ containerStyle, callbackPress, ...card }: PostDetailItemProps) => {
  // The button has nothing of its own to dim, so its press in and out are noted here for the post
  // below it.
  const [isPressed, setPressed] = useState(false);
  const post = useAppSelector(PostSelectors.selectPostById(card.postId));
  // Without an id no screen is opened, but callbackPress still runs. With one, it runs after the
  // push.
  const open = () => {
    if (card.postId) push(ROUTE_NAME.POST_DETAIL, { id: card.postId });
    callbackPress?.();
  };
  // Empty parts are dropped before joining: "An" and "Hello" give "An, Hello", while a post
  // without words gives just "An", with no comma left over. A post that is not in the store is
  // announced as one that cannot be shown.
  const label = post
    ? [post.creator.name, formatMentionContent(post.content)].filter(Boolean).join(', ')
    : t('post.content.not.show');
  // The button lies over the post: in a browser none may stand inside another.
  return (
    <View style={containerStyle}>
      <CoverableView isCovered style={[styles.post, isPressed && styles.pressed]}>
        <PostDetailItem {...card} />
      </CoverableView>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        style={StyleSheet.absoluteFill}
        accessibilityLabel={label}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        onPress={open}
      />
    </View>
  );
});

const styles = StyleSheet.create({ post: { pointerEvents: 'none' }, pressed: { opacity: 0.8 } });
