import {
  CORE_DRINK_FIELDS,
  CORE_FOOD_FIELDS,
  CORE_SPA_FIELDS,
  CORE_STAY_FIELDS,
  CORE_WHERE_FIELDS,
} from './fragments';
import { graphql, type ItemOf, type ResultOf } from './graphql';

export const GET_LOCATION_FAMOUS_QUERY = graphql(`
  query getFamousPlaces($filter: BaseFilter) {
    getFamousPlaces(filter: $filter) {
      count
      data {
        adId
        name
        latitude
        longitude
        mediaContents {
          id
          url
          urlBlur
        }
      }
    }
  }
`);

export const GET_LOCATION_FAVORITE_QUERY = graphql(
  `
    query getFavoritePlaces($filter: WhereFilter) {
      getFavoritePlaces(filter: $filter) {
        count
        data {
          ...CoreWhereFields
        }
      }
    }
  `,
  [CORE_WHERE_FIELDS],
);

export const GET_PLACES_MUST_STAY = graphql(
  `
    query getPlacesMustStay($filter: StayFilter) {
      getPlacesMustStay: getSpecialStay(filter: $filter) {
        count
        data {
          ...CoreStayFields
        }
      }
    }
  `,
  [CORE_STAY_FIELDS],
);

export const GET_OVERVIEW_LOCATION_AROUND_QUERY = graphql(
  `
    query getOverviewLocationAround($coordinates: BaseCoordinates) {
      searchWhere: searchPlaces(
        filter: {
          limit: 10
          where: { tableName: where }
          placeSearch: { mode: PLACES, coordinates: $coordinates }
        }
      ) {
        count
        data {
          id
          name
          distance
          where {
            ...CoreWhereFields
          }
        }
      }
      searchFood: searchPlaces(
        filter: {
          limit: 10
          where: { tableName: food }
          placeSearch: { mode: PLACES, coordinates: $coordinates }
        }
      ) {
        count
        data {
          id
          name
          distance
          food {
            ...CoreFoodFields
          }
        }
      }
      searchDrink: searchPlaces(
        filter: {
          limit: 10
          where: { tableName: drink }
          placeSearch: { mode: PLACES, coordinates: $coordinates }
        }
      ) {
        count
        data {
          id
          name
          distance
          drink {
            ...CoreDrinkFields
          }
        }
      }
      searchStay: searchPlaces(
        filter: {
          limit: 10
          where: { tableName: stay }
          placeSearch: { mode: PLACES, coordinates: $coordinates }
        }
      ) {
        count
        data {
          id
          name
          distance
          stay {
            ...CoreStayFields
          }
        }
      }
      searchSpa: searchPlaces(
        filter: {
          limit: 10
          where: { tableName: spa }
          placeSearch: { mode: PLACES, coordinates: $coordinates }
        }
      ) {
        count
        data {
          id
          name
          distance
          spa {
            ...CoreSpaFields
          }
        }
      }
    }
  `,
  [CORE_WHERE_FIELDS, CORE_FOOD_FIELDS, CORE_DRINK_FIELDS, CORE_STAY_FIELDS, CORE_SPA_FIELDS],
);

export type ServerFamousPlace = ItemOf<ResultOf<typeof GET_LOCATION_FAMOUS_QUERY>['getFamousPlaces']['data']>;
