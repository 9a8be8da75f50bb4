import { LOCATION_KEY, LOCATION_KEY_ID, LOCATION_TYPE, type MAIN_LOCATION_TYPE } from '@/Config/places';
import type { PlaceIds } from '@/State/Location';
import type { ReactionCount } from '@/State/Post';
import { filterV2 } from '@/Utils/lists';
import { toId } from '@/Utils/toId';

type LocationIds = Record<LOCATION_KEY, number[]>;

const noIds = (): LocationIds => ({ where: [], food: [], drink: [], stay: [], spa: [] });

/** What is left of the reaction counts when the kinds that nobody gave are taken out. */
export const formatReactionStatistic = (counts?: readonly ReactionCount[] | null) =>
  filterV2(counts, ({ count }) => count > 0);

/** "&[Name](whereId:7)": key and id are captured. */
const PLACE_MENTION = /&\[[^[]*\]\(([^()^:]*):([^()^]*)\)/g;

const KEYS = Object.keys(LOCATION_KEY) as MAIN_LOCATION_TYPE[];
const findKind = (keyId: string) => KEYS.find((kind) => LOCATION_KEY_ID[kind] === keyId);
/** A place that names several kinds counts as the first of these. */
const TAG_ORDER = [
  LOCATION_TYPE.WHERE,
  LOCATION_TYPE.FOOD,
  LOCATION_TYPE.DRINK,
  LOCATION_TYPE.STAY,
  LOCATION_TYPE.SPA,
] as const;

/** The places of a post by kind: those that its text mentions, then the one that it is about. */
export const getLocationIdFromContentAndTag = (content?: string | null, location?: PlaceIds | null) => {
  const ids = noIds();
  for (const [, keyId = '', id] of (content ?? '').matchAll(PLACE_MENTION)) {
    const place = toId(id?.trim());
    if (place) ids[LOCATION_KEY[findKind(keyId.trim()) ?? LOCATION_TYPE.STAY]].push(place);
  }
  const hasLocationInContent = Object.values(ids).some((list) => list.length > 0);

  const tagged = TAG_ORDER.find((kind) => location?.[LOCATION_KEY_ID[kind]] != null);
  if (tagged) ids[LOCATION_KEY[tagged]].push(location![LOCATION_KEY_ID[tagged]]!);
  return { ...ids, hasLocationInContent };
};
