import { withMemo } from '@/HOOK/wrappers/withMemo';
import { HomeActions, HomeSelectors } from '@/State/Home';
import type { LocationListEntry } from '@/State/Location';

import { PlaceCard } from '../components/PlaceCard';
import { SectionPage } from '../components/SectionPage';

const renderCard = (item: LocationListEntry, index: number) => <PlaceCard item={item} index={index} />;

/** The stays that are worth a journey. */
export const PlaceMustStayList = withMemo(() => (
  <SectionPage
    title="home.places.must.stay"
    selectList={HomeSelectors.selectPlaceMustStayList}
    selectTotal={HomeSelectors.selectPlaceMustStayTotal}
    request={HomeActions.getPlacesMustStayRequest}
    renderCard={renderCard}
  />
));
