import { graphql, type ResultOf } from '../graphql';
import { ADDRESS, SMALL_PICTURE } from './selections';

export const LOCATION_REQUEST_FIELDS = graphql(`
  fragment LocationRequestFields on LocationRequestsWithRelationsGraphql {
    id
    createdAt
    name
    typeOfService
    latitude
    longitude
    country
    countryCode
    ${ADDRESS}
    refusingReason
    point
    currentLatitude
    currentLongitude
    userAddress
    minPrice
    maxPrice
    description
    open247
    verifyStatus
    reason
    isFree
    openAt
    closeAt
    mediaContentIds
    typeOfDrink
    typeOfFood
    typeOfStay
    phone
    website
    priceListURL
    menuURL
    currencyId
    locationId
    checkInLocationType
    checkInLocationId
    mediaContents {
      id
      url
      urlBackground
      ${SMALL_PICTURE}
      metadata
      resourceType
    }
  }
`);
export type ServerLocationRequest = ResultOf<typeof LOCATION_REQUEST_FIELDS>;
