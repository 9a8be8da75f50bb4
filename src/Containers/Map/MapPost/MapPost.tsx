import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivText } from '@/Components/KivText';
import { Map } from '@/Components/lazyOnes';
import { RecordPlace } from '@/Components/RecordPlace';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors } from '@/Themes';
import { LatLng } from '@/Utils/coordinates';

import type { Props } from '.';

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  place: { flex: 1, justifyContent: 'center' },
  note: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    maxWidth: '90%',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    textAlign: 'center',
    backgroundColor: Colors.white,
  },
});

/** All places that one post names. */
export const MapPost = withMemo(({ params, places, getPlacesById }: Props) => {
  const { styles } = useStyles();
  const { where, drink, stay, food, spa } = params;
  const input = { where, drink, stay, food, spa };
  const load = useRecord(JSON.stringify(input), (callback) => getPlacesById({ input, callback }));
  const isWaiting = places.length === 0 && (load.isLoading || load.hasFailed);
  const hasPins = LatLng.getValidCoordinates(places).length > 0;
  return (
    <View style={styles.screen}>
      <Header title={t('common.map.experience')} />
      {isWaiting ? (
        <View style={styles.place}>
          <RecordPlace load={load} />
        </View>
      ) : (
        <Map data={places}>{!hasPins && <KivText style={styles.note}>{t('common.no.data')}</KivText>}</Map>
      )}
    </View>
  );
});
