import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Avatar } from '@/Components/Avatar';
import { getPersonEntering } from '@/Components/FollowItem/entering';
import { KivText } from '@/Components/KivText';
import { NameBadge } from '@/Components/NameBadge';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAge } from '@/HOOK/useAge';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { FollowRequestEntry } from '@/State/Follow';
import { Colors, TEXT_TYPE } from '@/Themes';

import { getRequestSender, RequestButtons } from '../follow/RequestButtons';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 10, paddingVertical: 8 },
  texts: { flex: 1, rowGap: 2 },
  // No wider than its text: the names need the room.
  button: { height: 36, paddingHorizontal: 10, paddingVertical: 0 },
});

type Props = { item: FollowRequestEntry; indexEntering?: number };

/** Somebody who wants to follow the user, in the list of all of them. */
export const FollowRequestItem = withMemo(({ item, indexEntering }: Props) => {
  const { styles } = useStyles();
  const age = useAge(item.createdAt);
  const [entering] = useState(() => getPersonEntering(indexEntering));
  const userId = getRequestSender(item);
  return (
    <Animated.View style={[styles.row, entering]}>
      <Avatar avatar={item.user.avatar.url} userId={userId} size={40} />
      <View style={styles.texts}>
        <NameBadge name={item.user.name ?? ''} userId={userId} numberOfLines={2} />
        <KivText type={TEXT_TYPE.TIPS_3} color={Colors.gray} numberOfLines={1}>
          {age}
        </KivText>
      </View>
      <RequestButtons item={item} buttonStyle={styles.button} />
    </Animated.View>
  );
});
