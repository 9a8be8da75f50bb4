import { graphql, type ResultOf } from '../graphql';
import { LOCATION_REQUEST_FIELDS } from './locationRequest';
import { ADDRESS, SMALL_PICTURE } from './selections';

const FULL_PLACE = `
  id
  name
  totalReview
  averagePoint
  description
  createdAt
  open247
  openAt
  closeAt
  minPrice
  maxPrice
  currencyId
  isFree
  verifyStatus
  reason
  reasonKey
  reasonBlockKey
  blockMessage
  mediaContents {
    id
    url
    urlBackground
    ${SMALL_PICTURE}
    metadata
    resourceType
  }
  location {
    adId
    id
    country
    ${ADDRESS}
    latitude
    longitude
    userAddress
    user {
      id
      name
      avatar {
        id
        urlTiny
        urlBlur
      }
    }
  }
  bookmarks {
    id
  }
  myLocations {
    id
  }
  rankings {
    id
    point
  }
  phone
  website
  blockedAt
  locationRequest {
    ...LocationRequestFields
  }
`;

export const FULL_WHERE_FIELDS = graphql(
  `
    fragment FullWhereFields on WhereWithRelationsGraphql {
      ${FULL_PLACE}
    }
  `,
  [LOCATION_REQUEST_FIELDS],
);
export type ServerFullWhere = ResultOf<typeof FULL_WHERE_FIELDS>;

export const FULL_FOOD_FIELDS = graphql(
  `
    fragment FullFoodFields on FoodWithRelationsGraphql {
      ${FULL_PLACE}
      typeOfFood
      menuURL
    }
  `,
  [LOCATION_REQUEST_FIELDS],
);
export type ServerFullFood = ResultOf<typeof FULL_FOOD_FIELDS>;

export const FULL_DRINK_FIELDS = graphql(
  `
    fragment FullDrinkFields on DrinkWithRelationsGraphql {
      ${FULL_PLACE}
      typeOfDrink
      menuURL
    }
  `,
  [LOCATION_REQUEST_FIELDS],
);
export type ServerFullDrink = ResultOf<typeof FULL_DRINK_FIELDS>;

export const FULL_STAY_FIELDS = graphql(
  `
    fragment FullStayFields on StayWithRelationsGraphql {
      ${FULL_PLACE}
      typeOfStay
      priceListURL
    }
  `,
  [LOCATION_REQUEST_FIELDS],
);
export type ServerFullStay = ResultOf<typeof FULL_STAY_FIELDS>;

export const FULL_SPA_WITHIN_LOCATION_REQUEST_FIELDS = graphql(
  `
    fragment FullSpaWithInLocationRequestFields on SpaWithRelationsGraphql {
      ${FULL_PLACE}
      priceListURL
    }
  `,
  [LOCATION_REQUEST_FIELDS],
);
export type ServerFullSpa = ResultOf<typeof FULL_SPA_WITHIN_LOCATION_REQUEST_FIELDS>;

/** A place with all that its own screen shows. */
export type ServerFullPlace =
  | ServerFullWhere
  | ServerFullFood
  | ServerFullDrink
  | ServerFullStay
  | ServerFullSpa;
