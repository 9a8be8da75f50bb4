import { LOCATION_KEY } from '@/Config/places';
import type { ServerPlace } from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { mapV2 } from '@/Utils/lists';

import { getKeyLocationType, type PlaceIds } from './kinds';

/** A record that stands for a place, such as a visit or a bookmark, and holds the place under its kind. */
export type PlaceHolder = { id?: number } & PlaceIds & {
    [Key in LOCATION_KEY]?: Partial<ServerPlace> | null;
  };

/** A place as lists draw it. Its `id` is that of the holding record. */
export const formatToLocationCard = (holder?: PlaceHolder | null, indexAnimation?: number) => {
  const { key, keyId, locationType } = getKeyLocationType(holder);
  const place = holder?.[key];
  const ids: PlaceIds = { [keyId]: holder?.[keyId] || place?.id };
  const image = getImageFromMediaContent(place?.mediaContents?.[0]);
  return {
    id: holder?.id,
    locationType,
    indexAnimation,
    name: place?.name,
    totalReview: place?.totalReview,
    averagePoint: place?.averagePoint,
    description: place?.description,
    minPrice: place?.minPrice,
    maxPrice: place?.maxPrice,
    currencyId: place?.currencyId,
    isFree: place?.isFree,
    picture: image.urlBackground,
    pictureBlur: image.urlBlur,
    metadata: image.metadata,
    locationKey: key,
    latitude: place?.location?.latitude,
    longitude: place?.location?.longitude,
    isVisited: !!place?.myLocations?.length,
    isSaved: !!place?.bookmarks?.length,
    blocked: !!place?.blockedAt,
    ...ids,
  };
};

export type LocationCard = ReturnType<typeof formatToLocationCard>;

/** The places that a user has been to: all, and those of each kind. */
export const formatDataMyLocation = (visits?: PlaceHolder[] | null) => {
  const cards = mapV2(visits, (visit) => ({ ...formatToLocationCard(visit), isVisited: true }));
  const group = (key?: LOCATION_KEY) => {
    const listLocation = key ? cards.filter(({ locationKey }) => locationKey === key) : cards;
    return { listLocation, count: listLocation.length };
  };
  return {
    all: group(),
    where: group(LOCATION_KEY.WHERE),
    drink: group(LOCATION_KEY.DRINK),
    food: group(LOCATION_KEY.FOOD),
    stay: group(LOCATION_KEY.STAY),
    spa: group(LOCATION_KEY.SPA),
  };
};
export type VisitedLocationGroups = ReturnType<typeof formatDataMyLocation>;
