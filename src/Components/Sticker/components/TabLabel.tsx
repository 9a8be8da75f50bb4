import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { Images, Size } from '@/Themes';

import type { TabRoute } from '../getConfigRoute';
import { useStyles } from '../styles';

type Props = { route: TabRoute; focused: boolean };

function TabLabel({ route: { key, picture }, focused }: Props) {
  const { styles } = useStyles();
  return (
    <View style={[styles.label, focused && styles.selected]}>
      {key === 'recent' ? (
        <View style={styles.cover}>
          <KivIcon name="clock" size={Size.font20} />
        </View>
      ) : (
        <KivImage
          source={key === 'emoji' ? Images.tabEmoji : picture}
          resizeMode="contain"
          style={styles.cover}
        />
      )}
    </View>
  );
}

export const renderLabel = (props: Props) => <TabLabel {...props} />;
