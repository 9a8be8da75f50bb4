/*
 * Lays out one comment: avatar, bubble with name and text, picture, and the status line below. The
 * state and the handlers come from useCommentItemLogic, and this component only wires them to the
 * parts. A long press leads to the menu, whose delete entry opens the question, and approving that
 * question sends the request. Both dialogs stay out of the tree until their opening says they are
 * needed, which keeps a long list of rows light.
 */
import { View } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

import { Avatar } from '@/Components/Avatar';
import { lazyDialog } from '@/Components/lazyPart';
import { MentionText } from '@/Components/MentionText';
import { NameBadge } from '@/Components/NameBadge';
import { QuestionModal } from '@/Components/QuestionModal';
import { TouchableScale } from '@/Components/TouchableScale';
import { COMMENT_STATUS } from '@/Config/community';
import { keyboard } from '@/Device/keyboard';
import { getRowKey } from '@/Containers/Post/PostDetail/useReveal';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { useCommentItemLogic } from './CommentItem.logic';
import { CommentPicture, HOLD } from './CommentPicture';
import { StatusLine } from './StatusLine';
import { useStyles } from './styles';

/**
 * Imported on demand, so the menu's code is not loaded along with the list of comments.
 */
const ModalMore = lazyDialog(() => import('./ModalMore'));

/**
 * Only the starting colour is given, so the mark fades to whatever background the bubble has,
 * transparent for a bare one. With the 'backwards' fill the colour already stands during the 2000
 * ms delay and then fades for 1500 ms, 3.5 seconds in all.
 */
const MARKED: CSSAnimationKeyframes = { from: { backgroundColor: 'rgba(0, 163, 245, 0.3)' } };
/** The comment that somebody came for stands out until it has been scrolled into view. */
const MARK = {
  animationName: MARKED,
  animationDuration: 1500,
  animationDelay: 2000,
  animationFillMode: 'backwards',
} as const;

/**
 * The wrapper keeps the press event from being passed to dismiss as an argument.
 */
const dismissKeyboard = () => keyboard.dismiss();

/** One comment or reply, and all that can be done with it. */
export const CommentItemView = withMemo((props: Props) => {
  const { item, sizeAvatar = 40, containerStyle, isPostCreator, commentInputRef, targetKey } = props;
  const { styles } = useStyles();
  // The logic takes the whole props, not just the item, since its handlers also use the store
  // actions, the bar's ref and the callbacks of the screen.
  const { menu, deletion, itemRef, panGesture, handlers } = useCommentItemLogic(props);
  // The default covers only an undefined name; a null one is caught by the ?? where the badge is
  // drawn.
  const { content, creatorId, creatorName = '', picture } = item;

  // Nested touchables take the touch for themselves, so name, text and photo each get ON_MORE in
  // addition to the touchable around them; leaving one out would make a dead spot for the long
  // press. The outer view is not collapsable because its ref must point to a real native view. A
  // comment without text drops the bubble's padding and background, so a lone sticker shows just
  // the name above it.
  return (
    <View ref={itemRef} collapsable={false} style={[styles.row, containerStyle]}>
      <Avatar avatar={item.creatorAvatar} size={sizeAvatar} userId={creatorId} />
      <View style={styles.column}>
        <TouchableScale
          minScale={0.98}
          hitSlop={0}
          delayLongPress={HOLD}
          accessibilityRole="none"
          disabled={item.status === COMMENT_STATUS.POSTING}
          style={styles.body}
          onPress={dismissKeyboard}
          onLongPress={() => void handlers.ON_MORE()}
        >
          <Animated.View
            style={[styles.bubble, !content && styles.bare, getRowKey(item) === targetKey && MARK]}
          >
            <NameBadge
              name={creatorName ?? ''}
              userId={creatorId}
              userLabel={item.label}
              typeText={TEXT_TYPE.TITLE_1}
              numberOfLines={2}
              onLongPress={handlers.ON_MORE}
            />
            {!!content && (
              // Above the name's touch area, which reaches beyond the name.
              <View>
                <MentionText
                  content={content}
                  numberOfLines={3}
                  selectable={false}
                  textStyleProps={styles.text}
                  seeMoreStyle={styles.seeMore}
                  onLongPress={handlers.ON_MORE}
                />
              </View>
            )}
          </Animated.View>
          {!!picture && <CommentPicture item={item} onLongPress={handlers.ON_MORE} />}
        </TouchableScale>
        <StatusLine item={item} panGesture={panGesture} handlers={handlers} />
      </View>
      {menu.isNeeded && (
        <ModalMore
          isVisible={menu.isVisible}
          onCloseModal={menu.close}
          comment={item}
          commentInputRef={commentInputRef}
          isPostCreator={isPostCreator}
          onReply={handlers.ON_REPLY}
          onDelete={deletion.open}
        />
      )}
      {deletion.isNeeded && (
        <QuestionModal
          visible={deletion.isVisible}
          questionText={t('common.delete.comment')}
          sourceImage={Images.pita_question}
          approveBtnText={t('common.delete')}
          colorApproveBtn={Colors.sunsetOrange}
          loading={props.deleteCommentLoading}
          onReject={deletion.close}
          onApprove={handlers.ON_DELETE_SUBMIT}
        />
      )}
    </View>
  );
});
