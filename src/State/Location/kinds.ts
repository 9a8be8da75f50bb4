import { lookup } from '@/Config/lookup';
import { LOCATION_KEY, LOCATION_KEY_ID, LOCATION_TYPE, MAIN_LOCATION_TYPE } from '@/Config/places';
import { Colors } from '@/Themes/colors';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

/** The ids by which records name a place; each counts within its kind only. */
export type PlaceIds = { [Name in LOCATION_KEY_ID]?: number | null };

export type LocationKindKeys = {
  key: LOCATION_KEY;
  keyId: LOCATION_KEY_ID;
  locationType: MAIN_LOCATION_TYPE;
};

const { WHERE, FOOD, DRINK, STAY, SPA } = MAIN_LOCATION_TYPE;
/** A record that names several places is about the first of these. */
const KINDS: LocationKindKeys[] = [WHERE, FOOD, DRINK, STAY, SPA].map((locationType) => ({
  key: LOCATION_KEY[locationType],
  keyId: LOCATION_KEY_ID[locationType],
  locationType,
}));
const WHERE_KEYS = KINDS[0]!;

/** Which kind of place a record holds, by its id or by the place itself. */
export const getKeyLocationType = (record?: object | null): LocationKindKeys => {
  const fields = (record ?? {}) as Record<string, unknown>;
  return (
    KINDS.find(({ key, keyId }) => !isNilOrEmpty(fields[keyId]) || !isNilOrEmpty(fields[key])) ?? WHERE_KEYS
  );
};

/** Places are told apart by kind and id together; `keyId` is the field under which records hold that id. */
export const getPlaceKey = (record?: object | null) => {
  const { key, keyId, locationType } = getKeyLocationType(record);
  const fields = (record ?? {}) as PlaceIds & { [Key in LOCATION_KEY]?: { id?: number } | null };
  return { locationType, keyId, id: fields[keyId] ?? fields[key]?.id };
};

const findKindById = (record?: PlaceIds | null) => KINDS.find(({ keyId }) => record?.[keyId]);

/** The id of the place, if the record names one of the five main kinds. */
export const checkIsMainLocationFromKeyId = (record?: PlaceIds | null) => {
  const kind = findKindById(record);
  return kind && record?.[kind.keyId];
};

const ICONS = lookup({
  [LOCATION_TYPE.WHERE]: { name: 'map', color: Colors.deepSea },
  [LOCATION_TYPE.FOOD]: { name: 'chef-hat', color: Colors.crimson },
  [LOCATION_TYPE.DRINK]: { name: 'tea-cup', color: Colors.lima },
  [LOCATION_TYPE.STAY]: { name: 'buildings', color: Colors.sunglow },
  [LOCATION_TYPE.SPA]: { name: 'leaf', color: Colors.hotPink },
  [LOCATION_TYPE.PERSONAL_LOCATION]: { name: 'person', color: Colors.azureRadiance },
  [LOCATION_TYPE.STORE]: { name: 'shop-2', color: Colors.azureRadiance },
  [LOCATION_TYPE.TRANSPORT]: { name: 'bus', color: Colors.azureRadiance },
});

export const getIconLocation = (locationType?: string | null) =>
  ICONS[locationType ?? ''] ?? { name: 'pin', color: Colors.black };

export const getKeyLocation = (ids?: PlaceIds | null) => {
  const { key, locationType } = findKindById(ids) ?? WHERE_KEYS;
  return { key, icon: getIconLocation(locationType), locationType };
};

/** These have one pin, whatever the user did with the place. */
const PLAIN_MARKERS = lookup({
  [LOCATION_TYPE.SPA]: 'pin_spa',
  [LOCATION_TYPE.STORE]: 'pin_store',
  [LOCATION_TYPE.TRANSPORT]: 'pin_transport',
});
const MARKERS = lookup({
  [LOCATION_TYPE.FOOD]: 'pin_food',
  [LOCATION_TYPE.DRINK]: 'pin_drink',
  [LOCATION_TYPE.STAY]: 'pin_stay',
  [LOCATION_TYPE.PERSONAL_LOCATION]: 'pin_user',
});

type MarkedPlace = { locationType?: string | null; isBookmarked?: boolean; isVisited?: boolean };
/** The name of the pin's picture. */
export const getLocationMarker = ({ locationType, isBookmarked, isVisited }: MarkedPlace = {}) => {
  const plain = PLAIN_MARKERS[locationType ?? ''];
  if (plain) return { uri: plain };
  const state = (isBookmarked && '_bookmarked') || (isVisited && '_visited') || '';
  return { uri: (MARKERS[locationType ?? ''] ?? 'pin_where') + state };
};

/** Under which name the visited-places counters count a kind: "WHERE" gives "countWhere". */
export const getKeyCountLocation = <Kind extends string>(locationType?: Kind | null) => {
  const key = locationType?.toLowerCase() as Lowercase<Kind> | undefined;
  const keyCount = `count${key ? key[0]!.toUpperCase() + key.slice(1) : ''}`;
  return { key, keyCount: keyCount as `count${Capitalize<Lowercase<Kind>>}` };
};
