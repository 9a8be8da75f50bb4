/*
 * Shows the entries of EMOJI_LIST as pressable pictures and hands the whole pressed entry to
 * onChooseEmoji, not just its character.
 */
import { ScrollView } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { TouchableScale } from '@/Components/TouchableScale';
import { EMOJI_LIST } from '@/Constants/emojis';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from '../styles';
import type { Emoji } from '../types';

/** The emoji that the app has pictures of. */
export const EmojiList = withMemo(({ onChooseEmoji }: { onChooseEmoji: (emoji: Emoji) => void }) => {
  const { styles } = useStyles();
  // The check for double presses is off, so that one emoji can be chosen several times in quick
  // succession. The value serves as label, since a picture alone gives screen readers nothing to
  // read.
  return (
    <ScrollView contentContainerStyle={styles.emojis}>
      {EMOJI_LIST.map((emoji, place) => (
        <TouchableScale
          // oxlint-disable-next-line react/no-array-index-key -- one emoji stands there twice
          key={place}
          accessibilityLabel={emoji.value}
          isPreventDoubleClick={false}
          onPress={() => onChooseEmoji(emoji)}
        >
          <KivImage source={emoji.source} resizeMode="contain" style={styles.emoji} />
        </TouchableScale>
      ))}
    </ScrollView>
  );
});
