import { FULL_SPA_FIELDS, TOP_EVENT_CORE_FIELDS, TOP_TRANSPORT_CORE_FIELDS } from './fragments';
import { TOP_PLACE } from './fragments/selections';
import { graphql, type ItemOf, type ResultOf } from './graphql';

const TOP_LIST = `
  id
  name
  mediaContents {
    url
    urlBlur
  }
  data {
    ${TOP_PLACE}
  }
`;

const MAP_POINT = `
  id
  name
  coordinates {
    latitude
    longitude
  }
`;

export const GET_REGION_DATA_BY_AD_CODE = graphql(
  `
    query getAreaTopByCode($filter: TopFilter!) {
      getAreaTopByCode(filter: $filter) {
        stayDescription
        foodDescription
        drinkDescription
        whereDescription
        eventFestivalDescription: eventDescription
        transportDescription
        storeDescription
        goodsDescription
        where {
          ${TOP_LIST}
        }
        drink {
          ${TOP_LIST}
        }
        food {
          ${TOP_LIST}
        }
        stay {
          ${TOP_LIST}
        }
        event {
          ...TopEventCoreFields
        }
        transport {
          ...TopTransportCoreFields
        }
        goods {
          id
          name
          minPrice
          maxPrice
          currencyId
          mediaContents {
            url
            urlBlur
          }
          userId: userid
          measurementId
        }
        plan {
          id
          planName
          totalDay
          startDate
          endDate
          price
          currencyId
          mediaContents {
            url
            urlBlur
            resourceType
            metadata
          }
          tasks {
            location {
              name
              address
            }
            taskDate
          }
        }
        note
      }
    }
  `,
  [TOP_EVENT_CORE_FIELDS, TOP_TRANSPORT_CORE_FIELDS],
);

export const GET_TOP_LOCATION_QUERY = graphql(`
  query getTopMapByCode($filter: TopFilter!) {
    getTopMapByCode(filter: $filter) {
      stay {
        ${MAP_POINT}
      }
      where {
        ${MAP_POINT}
      }
      food {
        ${MAP_POINT}
      }
      drink {
        ${MAP_POINT}
      }
    }
  }
`);

export const GET_TOP_SPA_LIST_QUERY = graphql(
  `
    query GetTopSpa($filter: PlaceSearchFilter!) {
      getTopSpa(filter: $filter) {
        count
        data {
          spa {
            ...FullSpaFields
          }
        }
      }
    }
  `,
  [FULL_SPA_FIELDS],
);

export type ServerRegion = ResultOf<typeof GET_REGION_DATA_BY_AD_CODE>['getAreaTopByCode'];
export type ServerTopList = ItemOf<ServerRegion['where']>;
export type ServerTopPoints = ResultOf<typeof GET_TOP_LOCATION_QUERY>['getTopMapByCode'];
