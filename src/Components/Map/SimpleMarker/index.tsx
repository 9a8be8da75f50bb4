import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import { Marker } from '@/Device/map';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getLocationMarker } from '@/State/Location';
import { NamedImages } from '@/Themes';
import { LatLng } from '@/Utils/coordinates';

import type { MapPlace } from '../types';

type Props = {
  id: string;
  marker: MapPlace;
  isShowBookmarked: boolean;
  isShowVisited: boolean;
  isSelected: boolean;
  onPressMarker: (marker: MapPlace) => void;
};

const PLAIN = { size: { width: 44, height: 44 }, anchor: { x: 0.5, y: 0.9 } };
const SELECTED = { size: { width: 80, height: 80 }, anchor: { x: 0.5, y: 1 } };
/** How long a pin takes to be drawn in full, in milliseconds: phones take a picture of it after that. */
const DRAWING_MS = 500;

/** One place on the map. */
export const SimpleMarker = withMemo((props: Props) => {
  const { id, marker, isShowBookmarked, isShowVisited, isSelected, onPressMarker } = props;
  const { uri } = getLocationMarker({
    locationType: marker.locationType,
    isBookmarked: isShowBookmarked && marker.isBookmarked,
    isVisited: isShowVisited && marker.isVisited,
  });
  const look = `${uri}${isSelected}`;
  const [loaded, setLoaded] = useState<{ look: string }>();
  const [drawn, setDrawn] = useState('');
  useEffect(() => {
    if (!loaded) return;
    const timer = setTimeout(() => setDrawn(loaded.look), DRAWING_MS);
    return () => clearTimeout(timer);
  }, [loaded]);

  if (!LatLng.validate(marker)) return null;
  const { latitude, longitude } = marker;
  const { size, anchor } = isSelected ? SELECTED : PLAIN;
  return (
    <Marker
      id={id}
      coordinate={{ latitude, longitude }}
      anchor={anchor}
      tracksViewChanges={drawn !== look}
      loaded={loaded}
      onPress={() => onPressMarker(marker)}
    >
      {/* Android takes a picture of the pin as soon as it has loaded: it must neither grow nor fade in. */}
      <Image
        key={look}
        source={NamedImages[uri]}
        style={size}
        fadeDuration={0}
        accessibilityRole="image"
        accessibilityLabel={marker.name ?? t('common.location')}
        onLoad={() => setLoaded({ look })}
      />
    </Marker>
  );
});
