import { MAIN_LOCATION_TYPE, type LOCATION_KEY } from '@/Config/places';
import type { ServerLocationBookmark, ServerPlace, ServerVisitedPlace } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { forOf, mapV2 } from '@/Utils/lists';
import { getImageRatio } from '@/Utils/mediaItem';

import type { PlaceHolder } from './cards';
import { getKeyLocationType } from './kinds';
import type { LocationListEntry, LocationRecord, LocationTable } from './records';

type ListedPlace = Omit<
  ServerPlace,
  'location' | 'mediaContents' | 'bookmarks' | 'myLocations' | 'phone' | 'website'
> & {
  mediaContents: readonly Parameters<typeof getImageFromMediaContent>[0][] | null;
};

/** What every list tells of a place. */
export const formatListedPlace = (place: ListedPlace) => {
  const media = place.mediaContents?.[0];
  const picture = getImageFromMediaContent(media);
  return {
    id: place.id,
    name: place.name ?? '',
    totalReview: place.totalReview ?? 0,
    averagePoint: place.averagePoint ?? 0,
    description: place.description ?? '',
    minPrice: place.minPrice,
    maxPrice: place.maxPrice,
    currencyId: place.currencyId,
    isFree: place.isFree,
    picture: picture.urlBackground,
    pictureBlur: picture.urlBlur,
    aspectRatio: getImageRatio(media),
    blocked: !!place.blockedAt,
  };
};

const toRecord = (place: ServerPlace): LocationRecord => ({
  ...formatListedPlace(place),
  latitude: place.location?.latitude,
  longitude: place.location?.longitude,
  isVisited: !!place.myLocations?.length,
  isSaved: !!place.bookmarks?.length,
});

export const createLocationTable = () =>
  Object.fromEntries(Object.values(MAIN_LOCATION_TYPE).map((kind) => [kind, {}])) as Required<LocationTable>;

/**
 * What a list keeps of its places, and the places themselves. Where a place is gone, its entry says so; `more`
 * tells what the holding record itself knows of its place.
 */
const toPlaceList = <Holder extends PlaceHolder & { id: number; distance?: number | null }>(
  holders: readonly Holder[] | null | undefined,
  more: (holder: Holder) => LocationRecord = () => ({}),
) => {
  const locationList: LocationListEntry[] = [];
  const locationJson = createLocationTable();
  forOf(holders, (holder) => {
    const { key, keyId, locationType } = getKeyLocationType(holder);
    const place = holder[key] as ServerPlace | null | undefined;
    const indexAnimation = locationList.length;
    if (!place) {
      locationList.push({ id: holder.id, locationType, indexAnimation, isGone: true });
      return;
    }
    const record = { ...toRecord(place), ...more(holder), locationType, [keyId]: place.id };
    const { latitude, longitude } = record;
    locationList.push({
      id: holder.id,
      [keyId]: place.id,
      locationType,
      indexAnimation,
      latitude,
      longitude,
      // Not on the place itself: whoever knows many distances knows where the user was.
      ...(typeof holder.distance === 'number' && { distance: holder.distance }),
    });
    locationJson[locationType][place.id] = record;
  });
  return { locationList, locationJson };
};

type Hit = PlaceHolder & { id: number; name: string | null; distance?: number | null };

export const formatLocationFromSearchPlaces = (hits?: readonly Hit[] | null) =>
  toPlaceList(hits, ({ name }) => ({ name: name ?? '' }));

/** Places of one kind that come as they are. */
export const formatPlaces = (places: readonly ServerPlace[] | null | undefined, key: LOCATION_KEY) =>
  toPlaceList(mapV2(places, (place) => ({ id: place.id, [key]: place })));

export const formatLocationBookmark = (bookmarks?: readonly ServerLocationBookmark[] | null) =>
  toPlaceList(bookmarks, () => ({ isSaved: true }));

/** The visits of any user. Whether the viewer has been there too is told by the place itself. */
export const formatLocationMyMap = (visits?: readonly ServerVisitedPlace[] | null) => toPlaceList(visits);
