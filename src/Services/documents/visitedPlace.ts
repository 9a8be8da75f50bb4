import {
  CORE_DRINK_FIELDS,
  CORE_FOOD_FIELDS,
  CORE_SPA_FIELDS,
  CORE_STAY_FIELDS,
  CORE_WHERE_FIELDS,
} from './fragments';
import { graphql, type ItemOf, type ResultOf } from './graphql';

export const GET_MY_LOCATIONS = graphql(
  `
    query getMyLocations($filter: MyLocationFilter!, $isCallLocationCounter: Boolean!, $userId: Float) {
      getMyLocations(filter: $filter) {
        count
        data {
          id
          whereId
          where {
            ...CoreWhereFields
          }
          drinkId
          drink {
            ...CoreDrinkFields
          }
          foodId
          food {
            ...CoreFoodFields
          }
          stayId
          stay {
            ...CoreStayFields
          }
          spaId
          spa {
            ...CoreSpaFields
          }
        }
      }
      getMyLocationCounterByUserId(userId: $userId) @include(if: $isCallLocationCounter) {
        countCountry
      }
    }
  `,
  [CORE_WHERE_FIELDS, CORE_DRINK_FIELDS, CORE_FOOD_FIELDS, CORE_STAY_FIELDS, CORE_SPA_FIELDS],
);

export const GET_MY_LOCATION_COUNTER = graphql(`
  query getMyLocationCounterByUserId($userId: Float) {
    getMyLocationCounterByUserId(userId: $userId) {
      all
      where
      drink
      food
      stay
      spa
      countCountry
    }
  }
`);

export const CREATE_MY_LOCATION_MUTATION = graphql(`
  mutation createMyLocation($input: CreateMyLocationRequest!) {
    createMyLocation(input: $input) {
      id
    }
  }
`);

export const DELETE_MY_LOCATION_BY_ID_MUTATION = graphql(`
  mutation deleteMyLocation($id: Float!) {
    deleteMyLocation(id: $id)
  }
`);

export type ServerVisitedPlace = ItemOf<ResultOf<typeof GET_MY_LOCATIONS>['getMyLocations']['data']>;
