/*
 * Turns a server place of one of five kinds into the record that its screen shows. `formatPlace`
 * builds the part that lists and full answers share, and `formatWhole` adds the viewer's own
 * marks, the blocking details and the waiting change. `formatLocationDetail` joins them, adding
 * the second part only if the answer holds it. The caller's `locationType` decides under which key
 * the id is repeated and which `typeOf…` field is copied, so it must match the place.
 */
import { LOCATION_KEY_ID, type MAIN_LOCATION_TYPE } from '@/Config/places';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import type {
  ServerFullDrink,
  ServerFullFood,
  ServerFullSpa,
  ServerFullStay,
  ServerFullWhere,
  ServerListedSpa,
  ServerLocationRequest,
} from '@/Services/documents';
import { getImageFromMediaContent } from '@/Utils/images';
import { joinRange } from '@/Utils/textFormat';

import type { PlaceIds } from './kinds';
import { getFinalAddress } from './placeTexts';

/**
 * A full WHERE place is the base, and the fields of the other kinds are optional, so one formatter
 * can read them all; a field that a kind lacks is `undefined`.
 */
type FullPlace = ServerFullWhere & Partial<ServerFullFood & ServerFullDrink & ServerFullStay & ServerFullSpa>;

/**
 * Every field is optional because a waiting change may be absent, in which case `{}` is passed and
 * gives an empty text.
 */
type Hours = { open247?: boolean | null; openAt?: string | null; closeAt?: string | null };
/**
 * Round-the-clock opening wins over any hours given with it. A single hour is not shown: `openAt`
 * '08:00' with no `closeAt` gives ''.
 */
const getTextTime = ({ open247, openAt, closeAt }: Hours) => {
  if (open247) return '24/7';
  return openAt && closeAt ? joinRange([openAt, closeAt]) : '';
};

type Typed = Pick<Partial<FullPlace>, 'typeOfFood' | 'typeOfDrink' | 'typeOfStay'>;
/** What is told only of a place to eat, to drink or to stay. */
const getTypes = (place: Typed | null | undefined, locationType: MAIN_LOCATION_TYPE): Typed => {
  // Returns only the field of the given kind, so spreading the result adds no empty keys for the
  // others: a FOOD place gets `typeOfFood` and no `typeOfStay`.
  if (locationType === 'FOOD') return { typeOfFood: place?.typeOfFood };
  if (locationType === 'DRINK') return { typeOfDrink: place?.typeOfDrink };
  return locationType === 'STAY' ? { typeOfStay: place?.typeOfStay } : {};
};

/** The change that waits for approval; without one there is an empty one. */
const formatLocationRequest = (
  request: ServerLocationRequest | null | undefined,
  locationType: MAIN_LOCATION_TYPE,
) => ({
  locationType,
  id: request?.id,
  name: request?.name ?? '',
  latitude: request?.latitude,
  longitude: request?.longitude,
  description: request?.description ?? '',
  mediaContents: request?.mediaContents ?? [],
  address: request?.userAddress,
  textTime: getTextTime(request ?? {}),
  minPrice: request?.minPrice,
  maxPrice: request?.maxPrice,
  isFree: request?.isFree,
  openAt: request?.openAt ?? '',
  closeAt: request?.closeAt ?? '',
  open247: request?.open247,
  currencyId: request?.currencyId,
  reason: request?.reason,
  ...getTypes(request, locationType),
  phone: request?.phone,
  website: request?.website,
  priceListURL: request?.priceListURL,
  menuURL: request?.menuURL,
  verifyStatus: LOCATION_VERIFY_STATUS.EDIT_REQUESTED,
});

/** What lists of places leave out: all that is true for the viewer alone, and the files behind the pictures. */
const formatWhole = (place: FullPlace, locationType: MAIN_LOCATION_TYPE) => ({
  mediaContents: place.mediaContents ?? [],
  isVisited: !!place.myLocations?.length,
  isSaved: !!place.bookmarks?.length,
  /** The viewer's own rating. */
  myRankingPoint: place.rankings?.[0]?.point ?? 0,
  reason: place.reason,
  reasonKey: place.reasonKey,
  blockMessage: place.blockMessage,
  reasonBlockKey: place.reasonBlockKey,
  blocked: !!place.blockedAt,
  /** A change of it waits for approval. */
  isLocationRequest: !!place.locationRequest,
  locationRequest: formatLocationRequest(place.locationRequest, locationType),
});

/**
 * Missing texts become '' and missing ratings 0, but prices pass as they are, so an unknown price
 * is not mistaken for 0.
 */
const formatPlace = (place: FullPlace, locationType: MAIN_LOCATION_TYPE) => {
  const { id, location, verifyStatus } = place;
  const image = getImageFromMediaContent(place.mediaContents?.[0]);
  const avatar = getImageFromMediaContent(location?.user?.avatar);
  // Any other status, or none, counts as not accepted and leaves the contributor's text as the
  // address.
  const isAccepted = verifyStatus === LOCATION_VERIFY_STATUS.ACCEPTED;
  // The id is given twice: a FOOD place 8 has `id: 8` and also 8 under the id key of its kind, the
  // form in which `PlaceIds` names a place.
  const ids: PlaceIds = { [LOCATION_KEY_ID[locationType]]: id };
  return {
    locationType,
    picture: image.urlBackground,
    pictureBlur: image.urlBlur,
    id,
    name: place.name ?? '',
    latitude: location?.latitude,
    longitude: location?.longitude,
    createdAt: place.createdAt,
    totalReview: place.totalReview ?? 0,
    averagePoint: place.averagePoint ?? 0,
    description: place.description ?? '',
    metadata: image.metadata,
    /** As its contributor typed it until it has been checked. */
    address: isAccepted ? getFinalAddress(location) : location?.userAddress,
    creatorAvatar: avatar.urlTiny,
    creatorAvatarBlur: avatar.urlBlur,
    creatorName: location?.user?.name,
    creatorId: location?.user?.id,
    textTime: getTextTime(place),
    minPrice: place.minPrice,
    maxPrice: place.maxPrice,
    isFree: place.isFree,
    openAt: place.openAt ?? '',
    closeAt: place.closeAt ?? '',
    open247: place.open247,
    currencyId: place.currencyId,
    location,
    adId: location?.adId,
    verifyStatus,
    ...ids,
    ...getTypes(place, locationType),
    phone: place.phone,
    website: place.website,
    priceListURL: place.priceListURL,
    menuURL: place.menuURL,
  };
};

/**
 * The second half is partial because a listed place comes without it. There `isSaved` is absent,
 * which means not known and differs from `false`.
 */
export type LocationDetailRecord = ReturnType<typeof formatPlace> & Partial<ReturnType<typeof formatWhole>>;

/** A place with all that its screen shows. */
export const formatLocationDetail = (
  given: FullPlace | ServerListedSpa,
  locationType: MAIN_LOCATION_TYPE,
): LocationDetailRecord => {
  // The cast only quiets the types; the check below still looks at `given`. It asks whether the
  // key `bookmarks` exists, not whether it has entries: an empty array yields `isSaved: false`,
  // while without the key nothing is spread and a record merged with this one keeps its earlier
  // `isSaved`.
  const place = given as FullPlace;
  return {
    ...formatPlace(place, locationType),
    // What a list of places leaves out must not take the place of what is known.
    ...('bookmarks' in given && formatWhole(place, locationType)),
  };
};
