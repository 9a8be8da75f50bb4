import type { ReactNode } from 'react';
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { Images } from '@/Themes';

import { useStyles } from './styles';

/** The bar of a full-screen notice: the logo, and over it the button that is handed in. */
export function LogoBar({ children }: { children: ReactNode }) {
  const { styles } = useStyles();
  return (
    <View style={styles.bar}>
      <KivImage source={Images.tavuro} resizeMode="contain" style={styles.logo} />
      {children}
    </View>
  );
}
