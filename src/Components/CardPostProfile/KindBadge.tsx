/*
 * Draws one of three things over a profile tile: nothing, a single icon, or two rows of counts.
 * The fields of the formatted card arrive one by one and are all optional, so a card without a
 * post type simply gets no badge.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { POST_TYPE, POST_TYPE_ICON } from '@/Config/posts';
import type { ProfilePostCard } from '@/State/Post';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

/** Tells in a corner of the tile what kind of post it is, and of a shared map how much is on it. */
export function KindBadge({ postType, myLocationCounter }: Partial<ProfilePostCard>) {
  const { styles } = useStyles();
  if (!postType || postType === POST_TYPE.EXPERIENCE) return null;
  if (postType !== POST_TYPE.MY_MAP)
    return (
      <View style={styles.kind}>
        <KivIcon name={POST_TYPE_ICON[postType]} size={Size.width15} color={Colors.white} />
      </View>
    );
  // The defaults cover undefined only: a map without counters shows 0 in both rows.
  const { all = 0, countCountry = 0 } = myLocationCounter ?? {};
  // The icon name also serves as the React key, so no two rows may share one.
  const rows = [
    ['pin', all],
    ['earth-outline', countCountry],
  ] as const;
  return (
    <View style={styles.counters}>
      {rows.map(([icon, count]) => (
        <View key={icon} style={styles.counter}>
          <KivIcon name={icon} size={Size.width10} color={Colors.white} />
          <KivText type={TEXT_TYPE.TIPS_2} color={Colors.white}>
            {count}
          </KivText>
        </View>
      ))}
    </View>
  );
}
