import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { lazyDialog } from '@/Components/lazyPart';
import { SlideArea } from '@/Components/ReactionPost';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';

import { ActionButton } from './ActionButton';
import { useSocialActionLogic } from './SocialAction.logic';
import { useStyles } from './styles';
import type { SocialActionProps } from './types';

const ModalSharePost = lazyDialog(
  () => import('@/Components/ModalShare'),
  ({ isVisible, onModalHide }) => ({ isVisible, onCloseModal: onModalHide }),
);

/** What one can do with a post: react, comment, share and save it. */
export const SocialAction = withMemo((props: SocialActionProps) => {
  const { dataPost, emotionIcon } = props;
  const { showLabel = true, showIconBookmark = true, onLongPressLike } = props;
  const isBookMark = !!props.isBookMark;
  const { styles, dynamicColors } = useStyles();
  const { state, handlers } = useSocialActionLogic(props);
  const isShareable = dataPost.isPublicCommunity || dataPost.showOnProfile;

  return (
    <View style={styles.bar}>
      <SlideArea gesture={props.panGesture} style={styles.firstButton}>
        <ActionButton
          label={t(emotionIcon?.name ?? 'common.like')}
          color={emotionIcon?.color}
          showLabel={showLabel}
          isSelected={!!emotionIcon}
          onPress={props.onLike}
          onLongPress={onLongPressLike}
        >
          {/* In a browser a touch never ends when what it began on has been replaced meanwhile. */}
          <View pointerEvents="none">
            {emotionIcon ? (
              <KivImage source={emotionIcon.source} resizeMode="contain" style={styles.face} />
            ) : (
              <KivIcon name="like-outline" size={Size.font20} />
            )}
          </View>
        </ActionButton>
      </SlideArea>
      <ActionButton label={t('common.comment')} showLabel={showLabel} onPress={handlers.ON_COMMENT}>
        <KivIcon name="message-square-outline" size={Size.font20} />
      </ActionButton>
      {isShareable && (
        <ActionButton label={t('common.share')} showLabel={showLabel} onPress={handlers.ON_SHARE}>
          <KivIcon name="square-forward-outline" size={Size.font20} />
        </ActionButton>
      )}
      {showIconBookmark && (
        <ActionButton
          label={t('common.save')}
          isSelected={isBookMark}
          disabled={isBookMark}
          style={styles.lastButton}
          onPress={handlers.ON_BOOKMARK}
        >
          <KivIcon
            name={isBookMark ? 'bookmark' : 'bookmark-outline'}
            size={Size.font22}
            color={isBookMark ? Colors.sunglow : dynamicColors.black}
          />
        </ActionButton>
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
