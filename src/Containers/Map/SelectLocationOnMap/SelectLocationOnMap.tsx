/*
 * Builds the point picker from a search header and a body in which the map lies under several
 * layers. The logic hook owns the state: map movements, the device's position, search results and
 * the button for the own position all go to its handlers, and the chosen point comes back for the
 * address panel. Done hands that point to the opener of the screen.
 */
import { View } from 'react-native';

import { BackButton } from '@/Components/Header/BackButton';
import { KivButton } from '@/Components/KivButton';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { PlainMap } from '@/Components/lazyOnes';
import { ShadowView } from '@/Components/ShadowView';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import { Colors } from '@/Themes';

import type { Props } from '.';
import { CurrentMarker } from './components/CurrentMarker';
import { PointAddress } from './components/PointAddress';
import { SearchResults } from './components/SearchResults';
import { useSelectLocationOnMapLogic } from './SelectLocationOnMap.logic';
import { useStyles } from './SelectLocationOnMap.styles';

/** Lets the user choose a point: the map moves under a pin that stands still. */
export const SelectLocationOnMap = withMemo((props: Props) => {
  const { styles, isDarkMode } = useStyles();
  const logic = useSelectLocationOnMapLogic(props);
  // The map waits for shouldRenderMap, which the logic sets a frame after mounting, so the header
  // can show first. The initial region is fixed at the first render; later moves go through the
  // map that assignMap hands to the logic.
  const { state, isLocating, handlers, renderPermissionQuestion, initialRegion, assignMap } = logic;
  // Order matters in the body, since later siblings are drawn over earlier ones: the marker and
  // the button lie on the map, and the results come last to cover everything. They are mounted
  // only while there is a search text, and picking one empties it. Both region events share one
  // handler, which ignores a repeated report of the same spot. Scrolling is locked during
  // submission, so the point cannot be dragged away while its address is awaited.
  return (
    <View style={styles.screen}>
      <ShadowView style={styles.header}>
        <BackButton icon="back" onPress={goBack} />
        <KivInputSearch
          placeholder={t('common.enter.keyword')}
          onChangeText={handlers.ON_CHANGE_TEXT_SEARCH}
          containerStyle={styles.search}
        />
        <KivButton
          type={BUTTON_TYPE.ONLY_TEXT_SMALL}
          textStyle={styles.doneText}
          style={styles.done}
          loading={state.isSubmitting}
          onPress={() => void handlers.ON_SUBMIT()}
        >
          {t('common.done')}
        </KivButton>
      </ShadowView>
      <View style={styles.body}>
        {state.shouldRenderMap && (
          <PlainMap
            ref={assignMap}
            initialRegion={initialRegion}
            dark={isDarkMode}
            showsUserLocation
            scrollEnabled={!state.isSubmitting}
            onRegionChange={handlers.ON_REGION_CHANGE}
            onRegionChangeComplete={handlers.ON_REGION_CHANGE}
            onUserLocationChange={handlers.ON_USER_LOCATION_CHANGE}
            style={styles.map}
          />
        )}
        {/* Keeps a thumb beside the button from opening the page of the map's maker. */}
        <View style={styles.corner} />
        <CurrentMarker />
        <KivButton
          type={BUTTON_TYPE.SOLID_SMALL}
          isOnlyIcon
          icon="my-location"
          iconStyle={styles.myLocationIcon}
          color={Colors.white}
          textColor={Colors.azureRadiance}
          loading={isLocating}
          accessibilityLabel={t('common.my.location')}
          style={styles.myLocation}
          onPress={handlers.ON_PRESS_MY_LOCATION}
        />
        <PointAddress point={state.selectedLocation} isFinding={state.isFinding} />
        {!!state.searchText && (
          <SearchResults {...props} q={state.searchText} onSelect={handlers.ON_SELECT_LOCATION} />
        )}
      </View>
      {renderPermissionQuestion()}
    </View>
  );
});
