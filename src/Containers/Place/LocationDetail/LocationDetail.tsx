import { useCallback, useMemo } from 'react';
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { PlaceSheet } from '@/Components/lazyOnes';
import { OwnerMenu } from '@/Components/OwnerMenu';
import { PlaceGone } from '@/Components/PlaceGone';
import { PlaceMap } from '@/Components/PlaceMap';
import { RecordPlace } from '@/Components/RecordPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { LatLng } from '@/Utils/coordinates';

import type { Props } from '.';
import { SheetContent } from './components/SheetContent';
import { useLocationDetailLogic } from './LocationDetail.logic';
import { useStyles } from './LocationDetail.styles';

/** All about one place, over a map that shows where it is. */
export const LocationDetail = withMemo((props: Props) => {
  const { styles } = useStyles();
  const logic = useLocationDetailLogic(props);
  const { ids, load, location, isKnown, isGone, isFocused, handlers, refs } = logic;
  const isClosed = isGone || !!location.blocked;

  const pins = useMemo(() => [location], [location]);
  const renderMap = useCallback(
    (minBottomSheetHeight: number) => (
      <PlaceMap
        pins={pins}
        isFocused={isFocused}
        minBottomSheetHeight={minBottomSheetHeight}
        onPanDrag={handlers.ON_PAN_DRAG}
        onPress={handlers.ON_MAP_PRESS}
      />
    ),
    [pins, isFocused, handlers],
  );

  const draw = () => {
    if (isClosed) return <PlaceGone />;
    if (!isKnown)
      return (
        <View style={styles.place}>
          <RecordPlace load={load} />
        </View>
      );
    return (
      <PlaceSheet
        ref={refs.sheet}
        renderMap={renderMap}
        hasSwipeGuide={LatLng.validate(location)}
        onChange={handlers.ON_SETTLE}
      >
        <SheetContent {...logic} id={props.id!} locationType={props.locationType} />
      </PlaceSheet>
    );
  };
  return (
    <View style={styles.screen}>
      <Header
        title={t('common.location.detail')}
        RightComponent={
          isKnown &&
          !isClosed && (
            <OwnerMenu
              kind="LOCATION"
              creatorId={location.creatorId}
              ids={ids}
              onEdit={handlers.ON_EDIT}
              onDelete={handlers.ON_DELETE}
            />
          )
        }
      />
      {draw()}
    </View>
  );
});
