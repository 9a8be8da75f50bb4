import { createReducer, current } from '@reduxjs/toolkit';

import { MAIN_LOCATION_TYPE } from '@/Config/places';
import { POST_TYPE } from '@/Config/posts';
import { LOCATION_STORE_PERSIST_KEY } from '@/Config/storageKeys';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import { getImageFromMediaContent } from '@/Utils/images';

import { keepRecentOfEach, type Bounds } from '../boundedStorage';
import { ContributeActions } from '../Contribute/actions';
import { HomeActions } from '../Home/actions';
import { HomeMapRegionActions } from '../HomeMapRegion/actions';
import { LocationActions } from '../Location/actions';
import { getKeyLocationType, getPlaceKey } from '../Location/kinds';
import type { LocationRecord, LocationTable } from '../Location/records';
import { mergeRecords } from '../mergeRecords';
import { persistSlice } from '../persistence';
import { PostActions } from '../Post/actions';
import type { ServerPost } from '../Post/formatters';
import { SpaActions } from '../Spa/actions';
import { LocationStoreActions as A } from './actions';
import { addMarks } from './marks';
import { findPlace, initialState, type LocationStoreState } from './state';

/** How many places of each kind are stored. */
const MAX_STORED = 100;

const keepPlaces = (state: LocationStoreState, places?: LocationTable) => {
  if (places)
    state.locationJson = mergeRecords(current(state.locationJson), places as Required<LocationTable>);
};

/** A review that is new or has been changed comes with what all reviews now give the place. */
const learnFromReview = (state: LocationStoreState, post?: ServerPost | null) => {
  const place = post?.postType === POST_TYPE.REVIEW && post[getKeyLocationType(post).key];
  if (!place) return;
  const held = findPlace(state, getPlaceKey(post));
  const { totalReview, averagePoint } = place;
  if (held) Object.assign(held, { totalReview: totalReview ?? 0, averagePoint: averagePoint ?? 0 });
};

const PERSONAL_MARKS = { isSaved: false, isVisited: false, myRankingPoint: 0 };
/** Accepted places stay for the next user, without what was true only for the one who left. */
export const keepPublicPlaces = ({ locationJson }: LocationStoreState): Partial<LocationStoreState> => {
  // Only the contributor is told the state of a review; places from lists have none, and are public.
  const isPublic = ({ verifyStatus }: LocationRecord) =>
    !verifyStatus || verifyStatus === LOCATION_VERIFY_STATUS.ACCEPTED;
  const clean = ({ locationRequest, isLocationRequest, reason, reasonKey, ...place }: LocationRecord) => ({
    ...place,
    ...PERSONAL_MARKS,
  });
  const leaveKind = (places: LocationTable[MAIN_LOCATION_TYPE]) =>
    Object.fromEntries(
      Object.entries(places ?? {})
        .filter(([, place]) => isPublic(place))
        .map(([id, place]) => [id, clean(place)]),
    );
  return {
    locationJson: Object.fromEntries(
      Object.entries(locationJson).map(([kind, places]) => [kind, leaveKind(places)]),
    ) as Required<LocationTable>,
  };
};

const keepHomeTop =
  (kind: MAIN_LOCATION_TYPE) =>
  (
    state: LocationStoreState,
    { payload: { offset, data } }: ReturnType<typeof HomeActions.getPlacesMustStaySuccess>,
  ) => {
    if (offset) return;
    state.homeTops[kind] = data.map(({ id }) => id);
    // Which places are stored follows from this, and only what has changed is stored anew.
    state.locationJson = { ...current(state.locationJson) };
  };

const places = createReducer(initialState, (builder) => {
  builder
    .addCase(A.addLocationJson, (state, { payload }) => keepPlaces(state, payload.data))
    .addCase(HomeMapRegionActions.getTopDetailSuccess, (state, { payload }) =>
      keepPlaces(state, payload.locationJson),
    )
    .addCase(HomeMapRegionActions.getSuggestionLocationsSuccess, (state, { payload }) =>
      keepPlaces(state, payload.locationJson),
    )
    .addCase(SpaActions.getSpaListSuccess, (state, { payload }) => keepPlaces(state, payload.spaJson))
    .addCase(LocationActions.getTopSuggestionLocationSuccess, (state, { payload: { type, data } }) =>
      keepPlaces(state, { [type]: data.locationJson }),
    )

    .addCase(HomeActions.getLocationFavoriteSuccess, keepHomeTop(MAIN_LOCATION_TYPE.WHERE))
    .addCase(HomeActions.getPlacesMustStaySuccess, keepHomeTop(MAIN_LOCATION_TYPE.STAY))

    .addCase(PostActions.createPostSuccess, (state, { payload }) => learnFromReview(state, payload.post))
    .addCase(PostActions.importItemPostJson, (state, { payload }) => learnFromReview(state, payload.data))

    .addCase(ContributeActions.deleteLocationSuccess, (state, { payload }) => {
      const { id, locationType, adminProfile } = payload;
      if (!adminProfile) {
        delete state.locationJson[locationType]?.[id];
        return;
      }
      // An accepted place stays: it passes to an administrator.
      const { urlTiny, urlBlur } = getImageFromMediaContent(adminProfile.avatar);
      const creator: LocationRecord = {
        creatorId: adminProfile.id,
        creatorName: adminProfile.name,
        creatorAvatar: urlTiny,
        creatorAvatarBlur: urlBlur,
      };
      keepPlaces(state, { [locationType]: { [id]: creator } });
    });
  addMarks(builder);
});

/** For both records that hold places: the slice's own and the root record. */
export const storedPlaces: Bounds<LocationStoreState> = {
  locationJson: keepRecentOfEach(
    MAX_STORED,
    ({ homeTops }: LocationStoreState, kind) => homeTops[kind] ?? [],
  ),
};

/** Every place that the app has met: lists hold ids. */
export const LocationStoreReducer = persistSlice(
  LOCATION_STORE_PERSIST_KEY,
  ['locationJson'],
  places,
  storedPlaces,
);
