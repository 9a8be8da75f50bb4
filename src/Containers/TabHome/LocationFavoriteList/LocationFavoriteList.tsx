import { withMemo } from '@/HOOK/wrappers/withMemo';
import { HomeActions, HomeSelectors } from '@/State/Home';
import type { LocationListEntry } from '@/State/Location';

import { PlaceCard } from '../components/PlaceCard';
import { SectionPage } from '../components/SectionPage';

const renderCard = (item: LocationListEntry, index: number) => <PlaceCard item={item} index={index} />;

/** Sights that nobody should miss. */
export const LocationFavoriteList = withMemo(() => (
  <SectionPage
    title="common.location.favorite"
    selectList={HomeSelectors.selectLocationFavoriteList}
    selectTotal={HomeSelectors.selectLocationFavoriteTotal}
    request={HomeActions.getLocationFavoriteRequest}
    renderCard={renderCard}
  />
));
