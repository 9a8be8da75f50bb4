import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { MAP_MINI_DELTA, SELECT_LOCATION_ON_MAP_DEFAULT } from '@/Constants/maps';
import { Map, Marker } from '@/Device/map';
import { useIsDarkMode } from '@/HOOK/useColors';
import { getLocationMarker } from '@/State/Location';
import { NamedImages } from '@/Themes';
import { LatLng, type Point } from '@/Utils/coordinates';

const styles = StyleSheet.create({ map: StyleSheet.absoluteFill, pin: { width: 44, height: 44 } });

type Props = { point: Point; /** The kind of the place that lies there. */ locationType?: string };

/** A still map around a point, or around nothing when there is none yet. */
export function MiniMap({ point, locationType }: Props) {
  const isDarkMode = useIsDarkMode();
  const [loaded, setLoaded] = useState<object>();
  const isChosen = LatLng.validate(point);
  const { uri } = getLocationMarker({ locationType });
  const { latitude, longitude } = isChosen ? point : SELECT_LOCATION_ON_MAP_DEFAULT;
  return (
    <Map
      region={{ latitude, longitude, ...MAP_MINI_DELTA }}
      dark={isDarkMode}
      liteMode
      scrollEnabled={false}
      zoomEnabled={false}
      rotateEnabled={false}
      pointerEvents="none"
      style={styles.map}
    >
      {isChosen && (
        <Marker id="chosen" coordinate={{ latitude, longitude }} anchor={{ x: 0.5, y: 0.9 }} loaded={loaded}>
          <Image
            key={uri}
            source={NamedImages[uri]}
            style={styles.pin}
            fadeDuration={0}
            alt=""
            onLoad={() => setLoaded({})}
          />
        </Marker>
      )}
    </Map>
  );
}
