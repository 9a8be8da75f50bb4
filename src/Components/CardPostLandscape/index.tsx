/*
 * Reads a post from the store by its id and draws it as a card, or a notice in its place if it is
 * missing or blocked. The buttons stand beside either of the two, so a post that can't be opened
 * can still be removed. A press on the card goes through `open`, which tells `callbackPress` first
 * and then either calls `onPress` or navigates.
 */
import { useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Avatar } from '@/Components/Avatar';
import { ContentNotAvailable } from '@/Components/ContentNotAvailable';
import { KivText } from '@/Components/KivText';
import { MentionText } from '@/Components/MentionText';
import { SocialStatisticInfo } from '@/Components/SocialStatisticInfo';
import { TouchableScale } from '@/Components/TouchableScale';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { PostSelectors, type PostRecord } from '@/State/Post';
import { Colors, TEXT_TYPE } from '@/Themes';
import { formatDate } from '@/Utils/dates';
import { getEnteringDelay } from '@/Utils/enteringDelay';
import { formatMentionContent } from '@/Utils/textPatterns';

import { CardButtons } from './CardButtons';
import { Picture } from './Picture';
import { useStyles } from './styles';

export type CardPostLandscapeProps = {
  /** `indexAnimation` is its position in the page that brought it. */
  item: { id: number; indexAnimation?: number };
  /** Takes the place of opening the post. */
  onPress?: (post: PostRecord) => void;
  /** Called before the press does anything else. */
  callbackPress?: (post: PostRecord) => void;
  /** Also offered for a post that is gone: otherwise its row could never be removed. */
  onPressDelete?: (postId: number) => void;
  /** Gets nothing when the post is gone. */
  onPressMore?: (post: PostRecord | null) => void;
  /**
   * Goes on the outermost box after its own style, so it wins over that and applies to the notice
   * as well.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** A post in a list of many: one picture, one line of its text, and how people have answered it. */
export const CardPostLandscape = withMemo((props: CardPostLandscapeProps) => {
  const { item, onPress, callbackPress, onPressDelete, onPressMore, containerStyle } = props;
  const { styles } = useStyles();
  const post = useAppSelector(PostSelectors.selectPostById(item.id));
  // Kept in state so that the delay is set once, when the card is mounted; a new position in the
  // list does not change it.
  const [entering] = useState(() => FadeIn.delay(getEnteringDelay(item.indexAnimation)));

  // Takes the post as an argument because the one from the store may be null; `draw` passes the
  // one that has been checked.
  const open = (shown: PostRecord) => {
    callbackPress?.(shown);
    if (onPress) onPress(shown);
    else push(ROUTE_NAME.POST_DETAIL, { id: shown.id });
  };
  // Counts the handlers that are given: delete alone makes 1 and picks `oneButton`, both make 2
  // and pick `twoButtons`, none picks undefined, which adds no style.
  const buttonCount = Number(!!onPressDelete) + Number(!!onPressMore);
  // The buttons float over the card, so this padding keeps the author's name, or the notice, from
  // running beneath them.
  const room = [undefined, styles.oneButton, styles.twoButtons][buttonCount];

  // Called only for a post that exists and is not blocked. The label joins author, text and place
  // and skips what is missing, as in 'An, Post 7'. The texts themselves are hidden from screen
  // readers, which would otherwise read them a second time.
  const draw = (shown: PostRecord) => {
    const { creator, content, location, social } = shown;
    // Without a name this is the empty value itself, not a text that ends in a colon. The `!!`
    // further down turns it into a boolean, as React Native does not allow a bare string outside a
    // text element.
    const place = location.name && `${t('create.post.at')}: ${location.name}`;
    return (
      <TouchableScale
        hitSlop={0}
        style={styles.card}
        accessibilityLabel={[creator.name, formatMentionContent(content), place].filter(Boolean).join(', ')}
        onPress={() => open(shown)}
      >
        <Picture post={shown} />
        <View style={styles.texts} pointerEvents="none" aria-hidden>
          <View style={[styles.author, room]}>
            <Avatar avatar={creator.avatar} size={30} disabled />
            <View style={styles.names}>
              <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1}>
                {creator.name}
              </KivText>
              <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray}>
                {formatDate(shown.createdAt)}
              </KivText>
            </View>
          </View>
          {!!content && <MentionText content={content} numberOfLines={1} disablePress hideShowMore />}
          {!!place && (
            <KivText type={TEXT_TYPE.BODY_2} numberOfLines={1} style={styles.place}>
              {place}
            </KivText>
          )}
          <SocialStatisticInfo
            totalReaction={social.totalLike}
            totalComment={social.totalComment}
            totalShare={social.totalShare}
            reactionList={social.reactions}
          />
        </View>
      </TouchableScale>
    );
  };

  // A missing and a blocked post get the same notice. Deleting uses `item.id`, which is there in
  // both cases, while `onPressMore` gets whatever the store gave.
  return (
    <Animated.View entering={entering} style={[styles.box, containerStyle]}>
      {post?.id && !post.blocked ? (
        draw(post)
      ) : (
        <ContentNotAvailable containerStyle={[styles.notice, room]} />
      )}
      {buttonCount > 0 && (
        <CardButtons
          onPressDelete={onPressDelete && (() => onPressDelete(item.id))}
          onPressMore={onPressMore && (() => onPressMore(post))}
        />
      )}
    </Animated.View>
  );
});
