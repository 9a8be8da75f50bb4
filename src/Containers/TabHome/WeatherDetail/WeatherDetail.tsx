import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({ screen: { flex: 1, backgroundColor: Colors.white } });

/** The place of a region's weather; the region itself tells it so far. */
export const WeatherDetail = withMemo(() => {
  const { styles } = useStyles();
  return (
    <View style={styles.screen}>
      <Header title={t('home.weather')} />
    </View>
  );
});
