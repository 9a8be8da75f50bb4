/*
 * Draws the chosen people side by side in a strip that scrolls sideways. The width of the content
 * is remembered from one change to the next, so growth can be told from shrinking.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import Animated from 'react-native-reanimated';

import { Sideways } from '@/Components/Sideways';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { DraftUser } from '@/State/PostDraft';

import { AvatarBadge } from './AvatarBadge';
import { useStyles } from './TagUser.styles';

type Props = { users: readonly DraftUser[]; onRemove: (id: number) => void };

/** A strip of the chosen people. It scrolls to whoever is added. */
export const SelectedUsers = withMemo(({ users, onRemove }: Props) => {
  const { styles } = useStyles();
  const strip = useRef<ScrollView>(null);
  // Infinity makes the first measurement count as no growth, so people who were chosen before do
  // not set the strip in motion.
  const width = useRef(Infinity);
  return (
    <Sideways>
      <Animated.ScrollView
        ref={strip as never}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.strip}
        contentContainerStyle={styles.badges}
        onContentSizeChange={(now) => {
          // From 248 to 328, one badge more, it scrolls to the end, where the new person stands;
          // from 328 to 248 it does not.
          if (now > width.current) strip.current?.scrollToEnd();
          width.current = now;
        }}
      >
        {users.map(({ id, name, avatar }) => (
          <AvatarBadge key={id} id={id} name={name} urlAvatar={avatar} onRemove={onRemove} />
        ))}
      </Animated.ScrollView>
    </Sideways>
  );
});
