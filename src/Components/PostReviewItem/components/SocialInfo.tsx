/*
 * Lays out the bottom row of a review: like and comment buttons on the left, counters on the
 * right. It keeps no state of its own. The viewer's reaction and the totals come in as props, and
 * presses on the like button and on the reactions go back through callbacks; only the way to the
 * comments is opened from here.
 */
import { View } from 'react-native';
import type { PanGesture } from 'react-native-gesture-handler';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { ReactionFaces } from '@/Components/ReactionFaces';
import { SlideArea } from '@/Components/ReactionPost';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { REACTION_JSON } from '@/Constants/reactions';
import { getPressedState } from '@/Device/pressedState';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { Size, TEXT_TYPE } from '@/Themes';
import { getPriceShortCurrency } from '@/Utils/numbers';
import { isPlural } from '@/Utils/textFormat';

import { useStyles } from '../styles';

type Props = {
  /**
   * Needed only to open the post at its comments.
   */
  postId: number;
  /**
   * Left out, a total counts as zero, and its counter is not drawn.
   */
  totalReaction?: number;
  totalComment?: number;
  /** The kinds that were given most. */
  reactionList?: readonly { emoticonType: EMOTICON_TYPE }[];
  /** The viewer's own. */
  emoticonReacted?: EMOTICON_TYPE;
  /** The slide from the like button over the faces of the picker. */
  panGesture: PanGesture;
  /**
   * The like button has two callbacks, for a short and a long press, while the slide that may
   * follow is followed by `panGesture` around the button.
   */
  onLike: () => void;
  onLongPressLike: () => void;
  onPressReactions: () => void;
};

/** How people have answered a review, and the buttons to do so. */
export const SocialInfo = withMemo((props: Props) => {
  // The defaults stand in for undefined only; a null would pass through them.
  const { postId, totalReaction = 0, totalComment = 0, reactionList = [], emoticonReacted } = props;
  const { styles } = useStyles();
  // Decides the look of the like button: with an entry it shows that face, its name as the label
  // and the pressed state, without one the heart and the plain like label.
  const own = REACTION_JSON[emoticonReacted ?? ''];
  const openComments = () => push(ROUTE_NAME.POST_DETAIL, { id: postId, autoFocusCommentInput: true });

  // The counters are compared with zero rather than tested by themselves: a bare 0 before `&&`
  // would be rendered as text outside a text component, which React Native does not allow.
  return (
    <View style={styles.social}>
      <View style={styles.group}>
        <SlideArea gesture={props.panGesture}>
          <ButtonPreventDoubleClick
            ignoreHitSlop
            style={styles.button}
            accessibilityLabel={t(own?.name ?? 'common.like')}
            {...getPressedState(!!own)}
            onPress={props.onLike}
            onLongPress={props.onLongPressLike}
          >
            {own ? (
              <KivImage source={own.source} resizeMode="contain" style={styles.face} />
            ) : (
              <KivIcon name="heart-outline" size={Size.font20} style={styles.icon} />
            )}
          </ButtonPreventDoubleClick>
        </SlideArea>
        <ButtonPreventDoubleClick
          ignoreHitSlop
          style={styles.button}
          accessibilityLabel={t('common.comment')}
          onPress={openComments}
        >
          <KivIcon name="message-square-outline" size={Size.font20} />
        </ButtonPreventDoubleClick>
      </View>
      <View style={styles.counters}>
        {totalReaction > 0 && (
          <ButtonPreventDoubleClick style={styles.reactions} onPress={props.onPressReactions}>
            <ReactionFaces reactions={reactionList} />
            <KivText type={TEXT_TYPE.TITLE_1} style={[styles.count, styles.afterFaces]}>
              {t('common.number.like', { count: getPriceShortCurrency(totalReaction) })}
            </KivText>
          </ButtonPreventDoubleClick>
        )}
        {totalComment > 0 && (
          <KivText type={TEXT_TYPE.TITLE_1} style={styles.count}>
            {isPlural(totalComment, t('common.comment').toLowerCase())}
          </KivText>
        )}
      </View>
    </View>
  );
});
