/*
 * Draws one person as a pressable row of avatar and name badge. A press reports the person as a
 * user mention through the callback shared with the places.
 */
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { NameBadge } from '@/Components/NameBadge';
import { MENTION_TYPE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { FriendEntry } from '@/State/Friend';

import { useStyles } from './styles';
import type { OnSuggestionPress } from './types';

type Props = { item: FriendEntry; ON_SUGGESTION_PRESS: OnSuggestionPress };

export const UserItem = withMemo(({ item, ON_SUGGESTION_PRESS }: Props) => {
  const { styles } = useStyles();
  // The avatar and the badge take no touches and are hidden from screen readers, so the row acts
  // as one button. The place argument stays undefined because the person comes third in the
  // callback.
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      style={styles.row}
      accessibilityLabel={item.name ?? undefined}
      onPress={() => ON_SUGGESTION_PRESS(MENTION_TYPE.USER, undefined, item)}
    >
      <View pointerEvents="none" aria-hidden>
        <Avatar avatar={item.avatar} size={33} disabled />
      </View>
      <View pointerEvents="none" aria-hidden style={styles.texts}>
        <NameBadge name={item.name ?? ''} userLabel={item.label} numberOfLines={2} disabled />
      </View>
    </ButtonPreventDoubleClick>
  );
});
