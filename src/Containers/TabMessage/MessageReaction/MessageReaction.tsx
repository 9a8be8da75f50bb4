/*
 * Draws the menu in layers: the dimmed backdrop, a button over the whole screen that closes the
 * menu, and above them the copy of the message with its bars. The logic hook gives the handlers,
 * the flags and the animated styles, while the route's parameters give the function that draws the
 * copy and the place where it was. Pressing a face or an action goes to a handler of the hook, and
 * the screen itself keeps no state.
 */
import { Pressable, View } from 'react-native';
import Animated, { BounceIn, ZoomIn } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { REACTION_LIST } from '@/Constants/reactions';
import { getPressedState } from '@/Device/pressedState';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useMessageReactionLogic, type MessageReactionProps } from './MessageReaction.logic';
import { useStyles } from './MessageReaction.styles';
import { MARGIN_TOP } from './place';

/** A pressed message above the dimmed conversation, with the reactions and what can be done with it. */
export const MessageReaction = withMemo((props: MessageReactionProps) => {
  const { styles } = useStyles();
  // `onSelectReaction` decides whether the bar of reactions is drawn at all. `reactedEmoticonId`
  // only marks one face in it.
  const { renderContent, reactedEmoticonId, contentPosition, onSelectReaction } = props.route.params;
  const { handlers, menuButtonVisibles, animatedStyles } = useMessageReactionLogic(props);
  // The first moves the copy and the menu together, as both sit in one view. The second fades the
  // backdrop and, on top of the first, the menu.
  const { animatedContent, animatedOpacity } = animatedStyles;
  // The order here is the order on the screen. Each `name` has to be a key of
  // `menuButtonVisibles`, and `as const` lets the compiler check that at the lookup below.
  const actions = [
    {
      name: 'reply',
      icon: 'turn-left',
      color: Colors.lima,
      label: t('common.reply'),
      onPress: handlers.ON_SELECT_REPLY_MESSAGE,
    },
    {
      name: 'forward',
      icon: 'turn-right',
      color: Colors.azureRadiance,
      label: t('common.forward'),
      onPress: handlers.ON_SELECT_FORWARD_MESSAGE,
    },
    {
      name: 'copy',
      icon: 'copy',
      color: Colors.sunglow,
      label: t('common.copy'),
      onPress: handlers.ON_COPY,
    },
    {
      name: 'delete',
      icon: 'trash',
      color: Colors.carnation,
      label: t('common.delete'),
      onPress: handlers.ON_DELETE_MESSAGE,
    },
  ] as const;
  // With fewer than all four actions the bar changes to `space-around`, so that two or three
  // buttons are not pushed out to its edges.
  const shown = actions.filter(({ name }) => menuButtonVisibles[name]);

  // Later siblings lie above earlier ones, so the closing button has to come after the backdrop
  // and before the content. `box-none` lets a press beside the copy and the menu through to that
  // button, and `none` keeps what is drawn inside the copy from answering. The copy is positioned
  // absolutely and takes no room, so the menu's margin makes up for it: under a message 40 high
  // the menu starts at 40 plus `MARGIN_TOP`, the same distance that `getTargetTop` counts.
  return (
    <View style={styles.screen} role="dialog" aria-modal accessibilityViewIsModal>
      <Animated.View style={[styles.backdrop, animatedOpacity]} />
      <Pressable
        style={styles.fill}
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        onPress={handlers.ON_GO_BACK}
      />
      <Animated.View style={[styles.content, animatedContent]} pointerEvents="box-none">
        <View style={[styles.copy, { left: contentPosition.x }]}>
          <View pointerEvents="none">{renderContent()}</View>
        </View>
        <Animated.View
          entering={ZoomIn.duration(100)}
          style={[styles.menu, { marginTop: contentPosition.height + MARGIN_TOP }, animatedOpacity]}
        >
          {onSelectReaction && (
            <View style={styles.reactions}>
              {REACTION_LIST.map(({ id, source, name }) => (
                <TouchableScale
                  key={id}
                  minScale={0.8}
                  entering={BounceIn}
                  hitSlop={0}
                  style={styles.reaction}
                  accessibilityLabel={t(name)}
                  {...getPressedState(id === reactedEmoticonId)}
                  onPress={() => handlers.ON_SELECT_REACTION(id)}
                >
                  <KivImage source={source} resizeMode="contain" style={styles.face} />
                  {id === reactedEmoticonId && <View style={styles.given} />}
                </TouchableScale>
              ))}
            </View>
          )}
          <Animated.View
            entering={ZoomIn}
            style={[styles.actions, shown.length < actions.length && styles.fewActions]}
          >
            {shown.map(({ name, icon, color, label, onPress }) => (
              <TouchableScale key={name} hitSlop={0} style={styles.action} onPress={onPress}>
                <KivIcon name={icon} color={color} size={Size.width26} />
                <KivText type={TEXT_TYPE.TIPS_3} numberOfLines={1}>
                  {label}
                </KivText>
              </TouchableScale>
            ))}
          </Animated.View>
        </Animated.View>
      </Animated.View>
    </View>
  );
});
