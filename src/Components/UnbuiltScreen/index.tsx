import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({
  container: { flex: 1, backgroundColor: Colors.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});

type Props = {
  route: { name: string; params?: unknown };
  navigation: { getState: () => { index: number } };
};

/** Holds the place of a screen that is still to be built, and shows what it was given. */
export function UnbuiltScreen({ route, navigation }: Props) {
  const { styles } = useStyles();
  return (
    <View style={styles.container}>
      {navigation.getState().index > 0 && <Header />}
      <View style={styles.content}>
        <KivText>{route.name}</KivText>
        <KivText>{JSON.stringify(route.params)}</KivText>
      </View>
    </View>
  );
}
