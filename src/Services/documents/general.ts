import { CORE_MEDIA_TO_VIEW_FIELDS } from './fragments';
import { graphql, type ItemOf, type ResultOf } from './graphql';

export const GET_COUNTRIES = graphql(`
  query getCountriesBySetting($filter: AdministrativeDivisionFilter!) {
    getCountriesBySetting(filter: $filter) {
      count
      data {
        id
        name
        code
        mediaContents {
          url
          urlBlur
          urlTiny
          urlBackground
        }
      }
    }
  }
`);

export const GET_PROVINCES_QUERY = graphql(
  `
    query getProvinces($filter: PlaceSearchFilter!) {
      searchPlaces(filter: $filter) {
        count
        data {
          adCode
          name
          adId
          latitude
          longitude
          mediaContents {
            ...CoreMediaToViewFields
          }
        }
      }
    }
  `,
  [CORE_MEDIA_TO_VIEW_FIELDS],
);

export const SEARCH_REGIONAL_QUERY = graphql(`
  query searchRegional($filter: AdministrativeDivisionFilter) {
    searchRegional(filter: $filter) {
      count
      data {
        id
        name
        code
      }
    }
  }
`);

export const GEO_CODING_QUERY = graphql(`
  query getLocationInfo($filter: GeoLocationInfoFilter) {
    getLocationInfo(filter: $filter) {
      addressComponents: address_components {
        longName: long_name
        shortName: short_name
        types
      }
      placeId: place_id
      types
    }
  }
`);

export const GET_AREA_LEVEL2_BY_COORDINATE = graphql(`
  query getCurrentLocationAdLevel2($filter: GetCurrentLocationFilter!) {
    getCurrentLocationAdLevel2(filter: $filter) {
      place {
        id
        name
        adCode
        adId
      }
    }
  }
`);

export const GET_DIRECTION_QUERY = graphql(`
  query getDirection($filter: DirectionsRequest) {
    getDirection(filter: $filter) {
      data {
        overviewPolyline: overview_polyline {
          points
        }
        legs {
          distance {
            text
            value
          }
        }
      }
    }
  }
`);

export const GET_GENERAL_INFORMATION_QUERY = graphql(`
  query getGeneralInformation($currencyFilter: CurrencyFilter) {
    getExchangeRates {
      count
      data {
        value
        exchangeKey: currencyPair
      }
    }
    getCurrencies(filter: $currencyFilter) {
      id
      code
      symbol
    }
    getMeasurements {
      id
      data
    }
  }
`);

export type ServerCountry = ItemOf<ResultOf<typeof GET_COUNTRIES>['getCountriesBySetting']['data']>;
export type ServerProvince = ItemOf<ResultOf<typeof GET_PROVINCES_QUERY>['searchPlaces']['data']>;
