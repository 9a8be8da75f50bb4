/*
 * Shows the line under a comment, in one of two forms chosen by its status. Until the comment is
 * posted, the line reports the sending and offers a retry. Once posted, it holds the reaction
 * button, the reply button, the age and the count of reactions. It decides nothing about what a
 * press does: the handlers come from the row's logic, and the pan gesture is attached around the
 * reaction button alone.
 */
import type { ComponentProps } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import type { PanGesture } from 'react-native-gesture-handler';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { SlideArea } from '@/Components/ReactionPost';
import { SendingLine } from '@/Components/SendingLine';
import { COMMENT_STATUS } from '@/Config/community';
import { defaultEmoticon } from '@/Config/emoticons';
import { REACTION_JSON } from '@/Constants/reactions';
import { getPressedState } from '@/Device/pressedState';
import { useAge } from '@/HOOK/useAge';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { CommentRecord } from '@/State/CommentStore';
import { getEmoticonColorByEmoticonType, getEmoticonNameByEmoticonType } from '@/State/Post';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Props = {
  item: CommentRecord;
  panGesture: PanGesture;
  /**
   * ON_LIKE and ON_REACTION come from the shared reaction button, the other four from
   * useCommentItemLogic, which merges both sets into one object.
   */
  handlers: Record<
    'ON_LIKE' | 'ON_REACTION' | 'ON_REPLY' | 'ON_RETRY' | 'ON_DELETE_SUBMIT' | 'ON_VIEW_STATISTIC',
    () => void
  > & {
    /**
     * Called with the layout of the whole line, not of the reaction button, when the line is first
     * laid out and when its layout changes.
     */
    ON_POSITION_REACTION: (event: LayoutChangeEvent) => void;
  };
};

/**
 * The cast to object switches off the checking of the spread props, so the parameter type is what
 * guards callers. The style comes after the spread and therefore wins.
 */
function Action(props: Omit<ComponentProps<typeof ButtonPreventDoubleClick>, 'componentType' | 'style'>) {
  const { styles } = useStyles();
  return <ButtonPreventDoubleClick {...(props as object)} style={styles.action} />;
}

/** Below a comment: how its sending goes, and afterwards what can be done with it. */
export const StatusLine = withMemo(({ item, panGesture, handlers }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { status, emoticonReacted, totalLike, statisticReaction } = item;
  // Called before the early return below, since hooks must run in the same order whether or not
  // the comment has been posted.
  const age = useAge(item.createdAt);

  // Anything but POSTED ends here, so an unsent comment offers no reaction, reply or count.
  // Deleting from this line calls ON_DELETE_SUBMIT directly and skips the question that the menu
  // asks.
  if (status !== COMMENT_STATUS.POSTED)
    return (
      <SendingLine
        status={status}
        onRetry={handlers.ON_RETRY}
        // The menu has it too; here it is all that is left to do.
        onDelete={status === COMMENT_STATUS.GONE ? handlers.ON_DELETE_SUBMIT : undefined}
      />
    );

  // The total can be above zero while the breakdown is empty; the default faces then stand in. A
  // total of 3 with no breakdown shows 3 and the first two defaults, and a breakdown of five kinds
  // shows its first two in the order given.
  const faces = statisticReaction.length > 0 ? statisticReaction : defaultEmoticon;
  // The type and colour of the label follow the user's own reaction, while the count is
  // everybody's. Comparing totalLike with 0 gives a boolean, so a zero total draws nothing instead
  // of a bare 0.
  return (
    <View style={styles.line} onLayout={handlers.ON_POSITION_REACTION}>
      <SlideArea gesture={panGesture}>
        <Action
          {...getPressedState(!!emoticonReacted)}
          onPress={handlers.ON_LIKE}
          onLongPress={handlers.ON_REACTION}
        >
          <KivText
            type={emoticonReacted ? TEXT_TYPE.TIPS_4 : TEXT_TYPE.TIPS_2}
            color={emoticonReacted ? getEmoticonColorByEmoticonType(emoticonReacted) : dynamicColors.black}
          >
            {t(getEmoticonNameByEmoticonType(emoticonReacted))}
          </KivText>
        </Action>
      </SlideArea>
      <Action onPress={handlers.ON_REPLY}>
        <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.black}>
          {t('common.reply')}
        </KivText>
      </Action>
      <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray} numberOfLines={1} style={styles.age}>
        {age}
      </KivText>
      {totalLike > 0 && (
        <Action
          accessibilityLabel={t('common.number.like', { count: totalLike })}
          onPress={handlers.ON_VIEW_STATISTIC}
        >
          <KivText type={TEXT_TYPE.TIPS_2}>{totalLike}</KivText>
          {faces.slice(0, 2).map(({ emoticonType }) => (
            <KivImage
              key={emoticonType}
              source={REACTION_JSON[emoticonType]?.source}
              resizeMode="contain"
              style={styles.face}
            />
          ))}
        </Action>
      )}
    </View>
  );
});
