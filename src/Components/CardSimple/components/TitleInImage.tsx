import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../styles';

const SHADE = [Colors.transparent, Colors.black04, Colors.black04] as const;
const STOPS = [0, 0.8, 1] as const;

/** A caption over the darkened foot of a picture. */
export function TitleInImage({ titleInImage }: { titleInImage: ReactNode }) {
  const { styles } = useStyles();
  return (
    <>
      <LinearGradient colors={SHADE} locations={STOPS} style={styles.shade} />
      <View style={styles.caption}>
        {typeof titleInImage === 'string' ? (
          <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1} style={styles.captionText}>
            {titleInImage}
          </KivText>
        ) : (
          titleInImage
        )}
      </View>
    </>
  );
}
