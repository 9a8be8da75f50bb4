/*
 * Shows one follow request: the sender's avatar and name, how long ago it was made, and the
 * buttons that answer it. The entry is passed on whole to `RequestButtons`, which does the
 * dispatching, so this row holds no state of the answer itself.
 */
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivText } from '@/Components/KivText';
import { NameBadge } from '@/Components/NameBadge';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAge } from '@/HOOK/useAge';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { FollowRequestEntry } from '@/State/Follow';
import { Colors, TEXT_TYPE } from '@/Themes';

import { getRequestSender, RequestButtons } from './RequestButtons';

const useStyles = getStylesHook({
  item: { rowGap: 8, paddingVertical: 8 },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  texts: { flex: 1, rowGap: 2 },
  button: { minWidth: 110, height: 36 },
});

/** Somebody who wants to follow the user, as a section of a page tells it. */
export const FollowRequestItem = withMemo(({ item }: { item: FollowRequestEntry }) => {
  const { styles } = useStyles();
  const age = useAge(item.createdAt);
  // Found by the same helper the buttons use, so the avatar, the name and the answer all refer to
  // one user.
  const userId = getRequestSender(item);
  // The description starts with a blank because it follows the name within `NameBadge`.
  return (
    <View style={styles.item}>
      <View style={styles.line}>
        <Avatar avatar={item.user.avatar.url} userId={userId} size={33} />
        <View style={styles.texts}>
          <NameBadge name={item.user.name ?? ''} userId={userId}>
            <KivText type={TEXT_TYPE.BODY_2}>{` ${t('profile.follow.request.description')}`}</KivText>
          </NameBadge>
          <KivText type={TEXT_TYPE.TIPS_3} color={Colors.gray}>
            {age}
          </KivText>
        </View>
      </View>
      <RequestButtons item={item} buttonStyle={styles.button} />
    </View>
  );
});
