/*
 * Draws the row of buttons under a post and, once sharing has been asked for, the share dialog.
 * Reactions are handled by the parent, which passes the gesture and the callbacks in, while
 * comment, share and save use the handlers of the logic hook. The like button alone sits in a
 * SlideArea, so the slide over the faces starts there.
 */
import { View } from 'react-native';

import { lazyDialog } from '@/Components/lazyPart';
import { SlideArea } from '@/Components/ReactionPost';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';

import { ActionButton } from './ActionButton';
import { useSocialActionLogic } from './SocialAction.logic';
import { useStyles } from './styles';
import type { SocialActionProps } from './types';

/**
 * The share dialog takes its closing callback as onModalHide; the second function hands it to
 * lazyDialog under the name onCloseModal.
 */
const ModalSharePost = lazyDialog(
  () => import('@/Components/ModalShare'),
  ({ isVisible, onModalHide }) => ({ isVisible, onCloseModal: onModalHide }),
);

/** What one can do with a post: react, comment, share and save it. */
export const SocialAction = withMemo((props: SocialActionProps) => {
  const { dataPost, emotionIcon } = props;
  const { showLabel = true, showIconBookmark = true, onLongPressLike } = props;
  // Null and undefined both count as not saved.
  const isBookMark = !!props.isBookMark;
  const { styles } = useStyles();
  const { state, handlers } = useSocialActionLogic(props);
  // A post that is neither in the public community nor on the profile gets no share button; one of
  // the two is enough.
  const isShareable = dataPost.isPublicCommunity || dataPost.showOnProfile;

  // With a reaction of the viewer's own, the first button takes its name, colour and picture;
  // without one it shows the plain like. The save button is given no showLabel, so its label
  // serves screen readers only, and isDone makes it idle once the post is saved: this row saves
  // but does not undo it. ON_DATA_POST is called during render, so the dialog gets the data of the
  // post drawn now.
  return (
    <View style={styles.bar}>
      <SlideArea gesture={props.panGesture} style={styles.firstButton}>
        <ActionButton
          label={t(emotionIcon?.name ?? 'common.like')}
          color={emotionIcon?.color}
          showLabel={showLabel}
          icon="like-outline"
          picture={emotionIcon?.source}
          isSelected={!!emotionIcon}
          onPress={props.onLike}
          onLongPress={onLongPressLike}
        />
      </SlideArea>
      <ActionButton
        label={t('common.comment')}
        showLabel={showLabel}
        icon="message-square-outline"
        onPress={handlers.ON_COMMENT}
      />
      {isShareable && (
        <ActionButton
          label={t('common.share')}
          showLabel={showLabel}
          icon="square-forward-outline"
          onPress={handlers.ON_SHARE}
        />
      )}
      {showIconBookmark && (
        <ActionButton
          label={t('common.save')}
          icon={isBookMark ? 'bookmark' : 'bookmark-outline'}
          iconSize={Size.font22}
          iconColor={isBookMark ? Colors.sunglow : undefined}
          isSelected={isBookMark}
          isDone={isBookMark}
          style={styles.lastButton}
          onPress={handlers.ON_BOOKMARK}
        />
      )}
      {state.isModalNeeded && (
        <ModalSharePost
          isVisible={state.visibleModalSharePost}
          onModalHide={handlers.ON_CLOSE_SHARE}
          dataPost={handlers.ON_DATA_POST()}
        />
      )}
    </View>
  );
});
