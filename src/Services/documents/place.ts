import {
  FULL_DRINK_FIELDS,
  FULL_FOOD_FIELDS,
  FULL_SPA_WITHIN_LOCATION_REQUEST_FIELDS,
  FULL_STAY_FIELDS,
  FULL_WHERE_FIELDS,
} from './fragments';
import { PERSONAL_LOCATION } from './fragments/selections';
import { graphql, type ItemOf, type ResultOf } from './graphql';

const PLACE_OF_EACH_KIND = `
  where {
    ...FullWhereFields
  }
  food {
    ...FullFoodFields
  }
  drink {
    ...FullDrinkFields
  }
  stay {
    ...FullStayFields
  }
  spa {
    ...FullSpaWithInLocationRequestFields
  }
`;
const PLACE_FRAGMENTS = [
  FULL_WHERE_FIELDS,
  FULL_FOOD_FIELDS,
  FULL_DRINK_FIELDS,
  FULL_STAY_FIELDS,
  FULL_SPA_WITHIN_LOCATION_REQUEST_FIELDS,
] as const;

export const GET_LOCATION_BY_ID_WITH_TYPE = graphql(
  `
    query getLocationsByIdWithType($id: Float!, $filter: LocationFilterWithType) {
      getLocationsByIdWithType(id: $id, filter: $filter) {
        ${PLACE_OF_EACH_KIND}
      }
    }
  `,
  PLACE_FRAGMENTS,
);

/** A query: the client refuses it as a mutation. */
export const GET_PLACES_BY_ID = graphql(
  `
    query getPlacesByIds($input: PlaceByIdsRequest!) {
      getPlacesByIds(ids: $input) {
        ${PLACE_OF_EACH_KIND}
      }
    }
  `,
  PLACE_FRAGMENTS,
);

export const CREATE_LOCATION_MUTATION = graphql(`
  mutation createLocations($input: CreateLocationRequest!) {
    createLocations(input: $input) {
      where {
        id
      }
      food {
        id
      }
      drink {
        id
      }
      stay {
        id
      }
      spa {
        id
      }
      personalLocation {
        ${PERSONAL_LOCATION}
      }
    }
  }
`);

export const UPDATE_LOCATION_MUTATION = graphql(`
  mutation updateLocationCheckIn($id: Float!, $input: UpdateLocationRequest!) {
    updateLocationCheckIn(id: $id, input: $input) {
      personalLocation {
        ${PERSONAL_LOCATION}
      }
    }
  }
`);

export const DELETE_LOCATION_MUTATION = graphql(`
  mutation deleteLocationWithType($input: DeleteLocationRequest!) {
    deleteLocationWithType(input: $input) {
      adminProfile {
        id
        name
        avatar {
          urlTiny
          urlBlur
        }
      }
    }
  }
`);

export const GET_PERSONAL_LOCATIONS_QUERY = graphql(`
  query GetPersonalLocations($personalLocationFilter: PersonalLocationFilter, $personalLocationSearch: FullLocationSearch) {
    getPersonalLocations(
      personalLocationFilter: $personalLocationFilter
      personalLocationSearch: $personalLocationSearch
    ) {
      count
      data {
        ${PERSONAL_LOCATION}
      }
    }
  }
`);

export type ServerPersonalLocation = ItemOf<
  ResultOf<typeof GET_PERSONAL_LOCATIONS_QUERY>['getPersonalLocations']['data']
>;
