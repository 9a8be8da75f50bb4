/*
 * Draws the mark of one tab: a fixed image for the key "emoji", the route's own picture where it
 * has one, and otherwise an icon in a box of the same size.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { Images, Size } from '@/Themes';

import type { TabRoute } from '../getConfigRoute';
import { useStyles } from '../styles';

type Props = { route: TabRoute; focused: boolean };

function TabLabel({ route: { key, picture }, focused }: Props) {
  const { styles } = useStyles();
  // Both "recent" and a pack whose picture is null or empty leave this falsy, so they fall through
  // to the icon below.
  const source = key === 'emoji' ? Images.tabEmoji : picture;
  return (
    <View style={[styles.label, focused && styles.selected]}>
      {source ? (
        <KivImage source={source} resizeMode="contain" style={styles.cover} />
      ) : (
        <View style={styles.cover}>
          <KivIcon name={key === 'recent' ? 'clock' : 'smile-outline'} size={Size.font20} />
        </View>
      )}
    </View>
  );
}

export const renderLabel = (props: Props) => <TabLabel {...props} />;
