import { View } from 'react-native';
import { SlideInLeft, SlideInRight } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { PictureShade } from '@/Components/PictureShade';
import { FamousDestinationHomeSkeleton } from '@/Components/Skeletons';
import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { openRegion, type RegionEntry } from '@/Containers/TabHome/openRegion';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { HomeSelectors } from '@/State/Home';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { logEventAnalytics } from '@/Utils/analytics';

import { HomeSection } from './HomeSection';

const SHOWN = 6;
const WIDTH = Metrics.screenWidth - Size.width36;
/** Two thirds and one, one third and two, two halves. */
const widthByIndexJson = [2 / 3, 1 / 3, 1 / 3, 2 / 3, 1 / 2, 1 / 2].map((part) => WIDTH * part - Size.width1);
/** Milliseconds between two tiles: they are what people come for, so none keeps them waiting. */
const STEP = 50;
/** From both sides in turn. */
const enterings = widthByIndexJson.map((_, position) =>
  (position % 2 === 0 ? SlideInLeft : SlideInRight).delay(position * STEP),
);

const useStyles = getStylesHook({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 12 },
  tile: { height: 120, borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  name: { textAlign: 'center' },
});

/** The regions that everybody knows. */
export const FamousDestination = withMemo(() => {
  const { styles } = useStyles();
  const places = useAppSelector(HomeSelectors.selectLocationFamousList);
  const isLoading = useAppSelector(HomeSelectors.selectLocationFamousLoading);
  const total = useAppSelector(HomeSelectors.selectLocationFamousTotal);
  const open = (place: RegionEntry, position: number) => {
    logEventAnalytics({ event: `${LOG_EVENT_ANALYTICS.FAVOURITE_DESTINATION_}${position + 1}` });
    openRegion(place);
  };
  return (
    <HomeSection
      title="common.location.famous"
      hasMore={total > SHOWN}
      onSeeMore={() => push(ROUTE_NAME.LOCATION_FAMOUS_LIST)}
    >
      {isLoading && places.length === 0 ? (
        <FamousDestinationHomeSkeleton />
      ) : (
        <View style={styles.tiles}>
          {places.slice(0, SHOWN).map((place, position) => (
            <ButtonPreventDoubleClick
              // Another order changes what the tiles show: phones would leave one that still slides at its old place.
              key={position}
              entering={enterings[position]}
              ignoreHitSlop
              accessibilityLabel={place.name ?? undefined}
              style={[styles.tile, { width: widthByIndexJson[position] }]}
              onPress={() => open(place, position)}
            >
              <KivImage source={place.picture} pictureBlur={place.pictureBlur} style={styles.picture} />
              <PictureShade>
                <KivText type={TEXT_TYPE.TITLE_1} color={Colors.white} numberOfLines={2} style={styles.name}>
                  {place.name}
                </KivText>
              </PictureShade>
            </ButtonPreventDoubleClick>
          ))}
        </View>
      )}
    </HomeSection>
  );
});
