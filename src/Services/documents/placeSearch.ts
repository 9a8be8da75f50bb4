import {
  CORE_DRINK_FIELDS,
  CORE_FOOD_FIELDS,
  CORE_LOCATION_FIELDS,
  CORE_SPA_FIELDS,
  CORE_STAY_FIELDS,
  CORE_WHERE_FIELDS,
} from './fragments';
import { ADDRESS } from './fragments/selections';
import { graphql, type ItemOf, type ResultOf } from './graphql';

const PLACE_STATUS = `
  id
  verifyStatus
  location {
    id
    userAddress
  }
`;

const LISTED_HIT = `
  id
  name
  latitude
  longitude
  country
  ${ADDRESS}
  where {
    ${PLACE_STATUS}
  }
  food {
    ${PLACE_STATUS}
  }
  stay {
    ${PLACE_STATUS}
  }
  drink {
    ${PLACE_STATUS}
  }
  spa {
    ${PLACE_STATUS}
  }
`;

export const SEARCH_PLACES_QUERY = graphql(
  `
    query searchPlaces($filter: PlaceSearchFilter!) {
      searchPlaces(filter: $filter) {
        count
        data {
          id
          name
          distance
          where {
            ...CoreWhereFields
          }
          food {
            ...CoreFoodFields
          }
          drink {
            ...CoreDrinkFields
          }
          stay {
            ...CoreStayFields
          }
          spa {
            ...CoreSpaFields
          }
        }
      }
    }
  `,
  [CORE_WHERE_FIELDS, CORE_FOOD_FIELDS, CORE_DRINK_FIELDS, CORE_STAY_FIELDS, CORE_SPA_FIELDS],
);

export const GET_SUGGESTION_LOCATION_QUERY = graphql(
  `
    query searchPlaces($filter: PlaceSearchFilter!) {
      searchPlaces(filter: $filter) {
        count
        data {
          id
          itemId
          name
          latitude
          longitude
          mediaContents {
            url
            urlBlur
            urlBackground
            metadata
          }
          where {
            ...CoreWhereFields
          }
          drink {
            ...CoreDrinkFields
          }
          food {
            ...CoreFoodFields
          }
          stay {
            ...CoreStayFields
          }
        }
      }
    }
  `,
  [CORE_WHERE_FIELDS, CORE_DRINK_FIELDS, CORE_FOOD_FIELDS, CORE_STAY_FIELDS],
);

export const GET_LOCATION_SEARCH_LIST_QUERY = graphql(`
  query searchPlaces($filter: PlaceSearchFilter!) {
    searchPlaces(filter: $filter) {
      count
      data {
        ${LISTED_HIT}
      }
    }
  }
`);

export const SEARCH_TAVURO_LOCATION_LIST_QUERY = graphql(`
  query searchPlaceByUserId($filter: SearchTavuroLocationFilter!) {
    searchTavuroLocations(filter: $filter) {
      count
      data {
        ${LISTED_HIT}
      }
    }
  }
`);

export const GET_MAP_LOCATIONS_QUERY = graphql(`
  query getMapLocations($filter: PlaceSearchFilter!) {
    searchPlaces(filter: $filter) {
      data {
        id
        itemId
        name
        tableName
        latitude
        longitude
      }
    }
  }
`);

export const GET_RESULT_SEARCH = graphql(`
  query searchPlace($filter: PlaceSearchFilter!) {
    searchPlaces(filter: $filter) {
      count
      data {
        id
        adId
        adLevel
        adCode
        latitude
        longitude
        country
        ${ADDRESS}
        itemId
        tableName
        name
      }
    }
  }
`);

export const locationSearchQuery = {
  query: graphql(
    `
      query locationSearch($filter: LocationSearch) {
        locationSearch(locationSearch: $filter) {
          count
          data {
            ...CoreLocationFields
          }
        }
      }
    `,
    [CORE_LOCATION_FIELDS],
  ),
};

type HitOf<Document> =
  ResultOf<Document> extends { searchPlaces: { data: infer Hits } } ? ItemOf<Hits> : never;
/** A hit as the choice of a place lists it. */
export type ServerListedHit = HitOf<typeof GET_LOCATION_SEARCH_LIST_QUERY>;
export type ServerMapLocation = HitOf<typeof GET_MAP_LOCATIONS_QUERY>;
export type ServerHomeHit = HitOf<typeof GET_RESULT_SEARCH>;
