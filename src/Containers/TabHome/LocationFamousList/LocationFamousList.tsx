import { FadeIn } from 'react-native-reanimated';

import { CardSimple } from '@/Components/CardSimple';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { HomeActions, HomeSelectors, type FamousPlaceCard } from '@/State/Home';

import { SectionPage } from '../components/SectionPage';
import { openRegion } from '../openRegion';

const renderCard = (place: FamousPlaceCard) => (
  <CardSimple
    name={place.name}
    picture={place.picture}
    pictureBlur={place.pictureBlur}
    aspectRatio={1}
    entering={FadeIn}
    onPress={() => openRegion(place)}
  />
);

/** The regions that everybody has heard of. */
export const LocationFamousList = withMemo(() => (
  <SectionPage
    title="common.location.famous"
    selectList={HomeSelectors.selectLocationFamousList}
    selectTotal={HomeSelectors.selectLocationFamousTotal}
    request={HomeActions.getLocationFamousRequest}
    renderCard={renderCard}
  />
));
