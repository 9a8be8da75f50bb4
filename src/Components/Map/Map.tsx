import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { CardMapLocation } from '@/Components/CardMapLocation';
import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { LOCATION_ADDRESS, LOCATION_DELTA } from '@/Constants/maps';
import { Map as DeviceMap } from '@/Device/map';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';
import { LatLng } from '@/Utils/coordinates';

import { useMapLogic } from './Map.logic';
import { useStyles } from './Map.styles';
import { readPoints, toPlaceKey } from './placeKey';
import { SimpleMarker } from './SimpleMarker';
import type { MapProps } from './types';

/** The height of the card that is assumed until it has been measured. */
const CARD_HEIGHT = Size.width92;
const GAP = Size.width20;

/** Where a map without a region of its own opens: at its first place. */
const getStart = (props: MapProps) => {
  if (props.initialRegion) return props.initialRegion;
  const [point] = readPoints(props);
  if (!LatLng.validate(point)) return LOCATION_ADDRESS;
  return { latitude: point.latitude, longitude: point.longitude, ...LOCATION_DELTA };
};

/** Places as pins, with the user's own position and a card for the selected one. */
export const Map = withMemo((props: MapProps) => {
  const { data, isShowBookmarked = false, isShowVisited = false, minBottomSheetHeight = 0 } = props;
  const { styles, isDarkMode } = useStyles();
  const { state, isLocating, handlers, renderPermissionQuestion, assignMap } = useMapLogic(props);
  const { locationSelected } = state;
  const selectedKey = locationSelected && toPlaceKey(locationSelected);
  const [start] = useState(() => getStart(props));

  const [cardHeight, setCardHeight] = useState(CARD_HEIGHT);
  const lift = useSharedValue(0);
  useEffect(() => {
    lift.set(withTiming(selectedKey ? -cardHeight : 0));
  }, [lift, selectedKey, cardHeight]);
  const liftStyle = useAnimatedStyle(() => ({ transform: [{ translateY: lift.get() }] }));

  const pins = useMemo(
    () =>
      data?.map((place) => {
        const id = `${place.id}-${place.locationType}`;
        return (
          <SimpleMarker
            key={id}
            id={id}
            marker={place}
            isShowBookmarked={isShowBookmarked}
            isShowVisited={isShowVisited}
            isSelected={!!selectedKey && toPlaceKey(place) === selectedKey}
            onPressMarker={handlers.ON_PRESS_LOCATION_MARKER}
          />
        );
      }),
    [data, isShowBookmarked, isShowVisited, selectedKey, handlers],
  );

  return (
    <View style={[styles.container, props.style]}>
      <DeviceMap
        ref={assignMap}
        initialRegion={start}
        dark={isDarkMode}
        showsUserLocation
        showsCompass={props.showsCompass}
        scrollEnabled={props.scrollEnabled}
        zoomEnabled={props.zoomEnabled}
        rotateEnabled={props.rotateEnabled}
        liteMode={props.liteMode}
        pointerEvents={props.pointerEvents}
        style={styles.map}
        onReady={handlers.ON_MAP_READY}
        onPress={handlers.ON_MAP_PRESS}
        onPanDrag={props.onPanDrag}
        onRegionChange={handlers.ON_REGION_CHANGE}
        onRegionChangeComplete={props.onRegionChangeComplete}
        onUserLocationChange={handlers.ON_CHANGE_USER_LOCATION}
      >
        {pins}
      </DeviceMap>
      {(props.showBtnMyLocation ?? true) && (
        <Animated.View
          style={[styles.myLocation, { bottom: 20 + minBottomSheetHeight + Size.width15 }, liftStyle]}
        >
          <KivButton
            type={BUTTON_TYPE.SOLID_SMALL}
            isOnlyIcon
            icon="my-location"
            iconStyle={styles.icon}
            color={Colors.white}
            textColor={Colors.azureRadiance}
            loading={isLocating}
            accessibilityLabel={t('common.my.location')}
            style={styles.button}
            onPress={() => void handlers.ON_PRESS_MY_LOCATION()}
          />
        </Animated.View>
      )}
      {locationSelected && (
        <View
          style={[styles.card, { bottom: minBottomSheetHeight + GAP }]}
          pointerEvents="box-none"
          onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
        >
          <CardMapLocation
            data={locationSelected}
            loading={state.loadingLocationDetail}
            onPress={props.onMarkerModalPress}
            onPressDirect={() => void handlers.ON_DIRECTION()}
          />
        </View>
      )}
      {props.children}
      {renderPermissionQuestion()}
    </View>
  );
});
