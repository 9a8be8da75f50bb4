import type { ChosenPoint } from '@/Components/PlaceForm/types';
import type { formatDataMyMap } from '@/Components/PostDetailItem/myMap';
import type { CONTRIBUTE_TYPE } from '@/Config/community';
import type { LOCATION_KEY } from '@/Config/places';
import type { TextKey } from '@/Locales';
import type { MapInput } from '@/State/ExperienceMap';
import type { GoodsDetailRecord } from '@/State/Goods';
import type { PlaceIds } from '@/State/Location';
import { getPlaceKey } from '@/State/Location/kinds';
import type { PersonalLocationRecord } from '@/State/PersonalLocation';
import type { DraftLocation } from '@/State/PostDraft';

import { page, task } from './kinds';

/** Any record that names a place, by its id or by the place itself. Whatever else it holds does not matter. */
type NamesPlace = PlaceIds & { [Key in LOCATION_KEY]?: object | null } & { locationType?: string | null };

type LocationDetailParams = {
  data: NamesPlace;
  /** Shows the change that waits for approval. */
  showDataRequestedEdit?: boolean;
  /** Begins with the user's own review. */
  isRating?: boolean;
};

type OfPerson = { /** The signed-in user without it. */ userId?: number };
const person = ({ userId }: OfPerson) => userId;

export const placeRoutes = {
  LOCATION_DETAIL: page<LocationDetailParams>(({ data, showDataRequestedEdit, isRating }) => {
    const { locationType, id } = getPlaceKey(data);
    return [locationType, id, showDataRequestedEdit, isRating];
  }),
  GOODS_DETAIL: page<{
    id: number;
    /** Shown until the goods have been loaded. */
    previewData?: GoodsDetailRecord;
  }>(({ id }) => id),
  CONTRIBUTE_BY_TYPE: page<{ label: TextKey; type: CONTRIBUTE_TYPE }>(({ type }) => type),

  MY_MAP: page<OfPerson>(person),
  /** The places that a post names, by kind. */
  MAP_EXPERIENCE: page<MapInput>(({ where, drink, stay, food, spa }) =>
    [where, drink, stay, food, spa].map((ids) => ids?.join()),
  ),
  /** The map that a post shares; `userId` is the creator of the post. */
  MAP_SHARE: page<OfPerson & Partial<ReturnType<typeof formatDataMyMap>>>(({ userId, dataApi }) => [
    userId,
    ...Object.values(dataApi ?? {}).map((ids) => ids.join()),
  ]),
  PERSONAL_LOCATION_MAP: page(),
  PERSONAL_LOCATION_DETAIL: page<{
    personalLocationId: number;
    /** Shows the place on the map below this screen. Lost when the browser loads the page anew. */
    onPressMapButton?: (place: PersonalLocationRecord) => void;
  }>(({ personalLocationId }) => personalLocationId),

  CHOOSE_LOCATION: task(),
  CREATE_LOCATION_REVIEW: task<{
    /** Names the place, a shop or a means of transport. */
    data: DraftLocation;
    /** The review that is changed. */
    postIdEdit?: number;
  }>(),
  CONTRIBUTE_CREATE_GOODS: task<{ data?: GoodsDetailRecord }>(),
  CREATE_LOCATION: task<{ location?: PlaceIds }>(),
  CREATE_PERSONAL_LOCATION: task<{ personalLocation?: PersonalLocationRecord }>(),
  SELECT_LOCATION_ON_MAP: task<{
    /** Where the map opens, with what is known of the address: a form may hand in all its values. */
    location?: ChosenPoint & { userInput?: string };
    /** Lost when the browser loads the page anew. */
    onSubmit?: (point: ChosenPoint) => void;
  }>(),
};
