import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import {
  GET_TOP_DRINK,
  GET_TOP_FOOD,
  GET_TOP_STAY,
  GET_TOP_WHERE,
  TOP_SUGGESTION_RESPONSE_TYPE,
} from '@/Services/documents';

/** The query for places of one kind that are like another one, and the field under which it answers. */
const SOURCES = {
  WHERE: { api: GET_TOP_WHERE, response: TOP_SUGGESTION_RESPONSE_TYPE.WHERE },
  STAY: { api: GET_TOP_STAY, response: TOP_SUGGESTION_RESPONSE_TYPE.STAY },
  DRINK: { api: GET_TOP_DRINK, response: TOP_SUGGESTION_RESPONSE_TYPE.DRINK },
  FOOD: { api: GET_TOP_FOOD, response: TOP_SUGGESTION_RESPONSE_TYPE.FOOD },
  SPA: undefined,
};
export const getApiTopSuggestion = (locationType: MAIN_LOCATION_TYPE) => SOURCES[locationType];
