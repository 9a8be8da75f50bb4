/*
 * Draws a user's cover from the store in an absolutely placed box, which the caller moves and
 * scales through an animated style.
 */
import Animated from 'react-native-reanimated';

import { KivImage } from '@/Components/KivImage';
import type { AnimatedViewStyle } from '@/Components/KivText';
import { useAppSelector } from '@/HOOK/useAppStore';
import { ProfileSelectors, type StoredMedia } from '@/State/Profile';

import { useStyles } from './TabProfile.styles';

type Props = { userId: number; style: AnimatedViewStyle };

/** The cover behind a list that can be pulled away from it. */
export function CoverBehind({ userId, style }: Props) {
  const { styles } = useStyles();
  // The selector is made from the current id, so a changed userId reads the other user's cover.
  // Without a stored cover both picture props are undefined, while the box keeps its size.
  const cover = useAppSelector(ProfileSelectors.selectUserCoverById(userId)) as StoredMedia | undefined;
  return (
    <Animated.View style={[styles.cover, style]}>
      <KivImage source={cover?.urlOptimize} pictureBlur={cover?.urlBlur} style={styles.picture} />
    </Animated.View>
  );
}
