import { graphql, type ResultOf } from '../graphql';

const PLACE = `
  id
  name
  totalReview
  averagePoint
  description
  location {
    latitude
    longitude
  }
  minPrice
  maxPrice
  currencyId
  isFree
  mediaContents {
    id
    urlBackground
    urlBlur
    metadata
    resourceType
  }
  bookmarks {
    id
  }
  myLocations {
    id
  }
  phone
  website
  blockedAt
`;

export const CORE_WHERE_FIELDS = graphql(`
  fragment CoreWhereFields on WhereWithRelationsGraphql {
    ${PLACE}
  }
`);
type ServerWhere = ResultOf<typeof CORE_WHERE_FIELDS>;

export const CORE_STAY_FIELDS = graphql(`
  fragment CoreStayFields on StayWithRelationsGraphql {
    ${PLACE}
    priceListURL
  }
`);
type ServerStay = ResultOf<typeof CORE_STAY_FIELDS>;

export const CORE_FOOD_FIELDS = graphql(`
  fragment CoreFoodFields on FoodWithRelationsGraphql {
    ${PLACE}
    menuURL
  }
`);
type ServerFood = ResultOf<typeof CORE_FOOD_FIELDS>;

export const CORE_DRINK_FIELDS = graphql(`
  fragment CoreDrinkFields on DrinkWithRelationsGraphql {
    ${PLACE}
    menuURL
  }
`);
type ServerDrink = ResultOf<typeof CORE_DRINK_FIELDS>;

export const CORE_SPA_FIELDS = graphql(`
  fragment CoreSpaFields on SpaWithRelationsGraphql {
    ${PLACE}
    priceListURL
  }
`);
type ServerSpa = ResultOf<typeof CORE_SPA_FIELDS>;

/** A place as lists and posts carry one. */
export type ServerPlace = ServerWhere | ServerStay | ServerFood | ServerDrink | ServerSpa;

export const CORE_WHERE_SIMPLE_FIELDS = graphql(`
  fragment CoreWhereSimpleFields on Where {
    id
    name
    totalReview
    averagePoint
  }
`);
