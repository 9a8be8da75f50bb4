/*
 * Lays out the screen: a header, and below it a sheet that draws the map itself through a render
 * function and carries the create button and the grid as its content. The map shows the places
 * from the props, while the grid reads its own list from the store, so the two can hold different
 * places. Handlers and refs come from the logic hook and join the parts.
 */
import { useCallback } from 'react';
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { Map, PlaceSheet } from '@/Components/lazyOnes';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors } from '@/Themes';

import type { Props } from '.';
import { PersonalLocationGrid } from './components/PersonalLocationGrid';
import { usePersonalLocationMapLogic } from './PersonalLocationMap.logic';
import { useStyles } from './PersonalLocationMap.styles';

/** The places that the user keeps for themselves, on a map and in a list over it. */
export const PersonalLocationMap = withMemo((props: Props) => {
  const { mapPersonalLocations } = props;
  const { styles } = useStyles();
  const { handlers, refs } = usePersonalLocationMapLogic(props);
  // The sheet supplies the height when it calls this, so the map cannot simply be passed as an
  // element. The callback keeps its identity until the places or the handlers change; an inline
  // function would be a new prop for the sheet on each render.
  const renderMap = useCallback(
    (minBottomSheetHeight: number) => (
      <Map
        ref={refs.map}
        data={mapPersonalLocations}
        disableAutoFitToCoordinates
        isShowBookmarked
        minBottomSheetHeight={minBottomSheetHeight}
        onMapPress={handlers.ON_MAP_PRESS}
        onMarkerModalPress={handlers.ON_MARKER_MODAL_PRESS}
        onRegionChangeComplete={handlers.ON_REGION_CHANGE_COMPLETE}
      />
    ),
    [mapPersonalLocations, handlers, refs.map],
  );
  return (
    <View style={styles.screen}>
      <Header title={t('common.personal.location')} />
      <PlaceSheet ref={refs.sheet} renderMap={renderMap}>
        <KivButton
          type={BUTTON_TYPE.SOLID_SMALL}
          icon="plus"
          color={Colors.azureRadiance}
          textColor={Colors.white}
          style={styles.create}
          onPress={handlers.ON_CREATE}
        >
          {t('create.location.title')}
        </KivButton>
        <PersonalLocationGrid onOpen={handlers.ON_OPEN} />
      </PlaceSheet>
    </View>
  );
});
