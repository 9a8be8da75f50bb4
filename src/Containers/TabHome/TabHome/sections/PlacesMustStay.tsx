import { MAXIMUM_PLACE_MUST_STAY } from '@/Config/homeSections';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { HomeSelectors } from '@/State/Home';

import { CardRow } from './CardRow';
import { HomeSection } from './HomeSection';
import { PlacePicture } from './PlacePicture';

/** Where to sleep. */
export const PlacesMustStay = withMemo(() => {
  const places = useAppSelector(HomeSelectors.selectPlaceMustStayList);
  const isLoading = useAppSelector(HomeSelectors.selectPlaceMustStayLoading);
  const total = useAppSelector(HomeSelectors.selectPlaceMustStayTotal);
  return (
    <HomeSection
      title="home.places.must.stay"
      hasMore={total > MAXIMUM_PLACE_MUST_STAY}
      onSeeMore={() => push(ROUTE_NAME.PLACE_MUST_STAY_LIST)}
    >
      <CardRow
        isLoading={isLoading}
        data={places.slice(0, MAXIMUM_PLACE_MUST_STAY)}
        renderItem={(item) => <PlacePicture item={item} />}
      />
    </HomeSection>
  );
});
