/*
 * Draws a bordered bubble with grey text, which fades in and shrinks to 0.95 at most under a
 * press. The isOwner flag picks the wording, while the placing and what a press does are left to
 * the caller.
 */
import { FadeIn } from 'react-native-reanimated';

import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import type { MessageDeletedProps } from '@/Containers/TabMessage/MessageDetail/types';

const useStyles = getStylesHook({
  bubble: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.black005,
    backgroundColor: Colors.white,
    dark: { backgroundColor: Colors.transparent },
  },
  text: { lineHeight: 23 },
});

/** Stands in the place of a message that its sender took back. */
export const MessageDeleted = withMemo(({ isOwner, containerStyle, onPress }: MessageDeletedProps) => {
  const { styles } = useStyles();
  // containerStyle stands after the bubble's own style, so where both set the same property, the
  // caller's value wins.
  return (
    <TouchableScale
      minScale={0.95}
      entering={FadeIn}
      style={[styles.bubble, containerStyle]}
      onPress={onPress}
    >
      <KivText type={TEXT_TYPE.BODY_2} color={Colors.gray} style={styles.text}>
        {t(isOwner ? 'messenger.unsent.message.owner' : 'messenger.unsent.message')}
      </KivText>
    </TouchableScale>
  );
});
