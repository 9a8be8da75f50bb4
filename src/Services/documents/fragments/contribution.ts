import { graphql, type ResultOf } from '../graphql';

const CONTRIBUTION = `
  id
  name
  description
  mediaContents {
    id
    urlBlur
    urlBackground
    metadata
  }
  minPrice
  maxPrice
  currencyId
  isFree
  totalReview
  averagePoint
  verifyStatus
  reason
  blockedAt
  isLocationRequest
`;

export const CONTRIBUTE_WHERE_FIELDS = graphql(`
  fragment ContributeWhereFields on WhereWithRelationsGraphql {
    ${CONTRIBUTION}
  }
`);

export const CONTRIBUTE_FOOD_FIELDS = graphql(`
  fragment ContributeFoodFields on FoodWithRelationsGraphql {
    ${CONTRIBUTION}
  }
`);

export const CONTRIBUTE_DRINK_FIELDS = graphql(`
  fragment ContributeDrinkFields on DrinkWithRelationsGraphql {
    ${CONTRIBUTION}
  }
`);

export const CONTRIBUTE_STAY_FIELDS = graphql(`
  fragment ContributeStayFields on StayWithRelationsGraphql {
    ${CONTRIBUTION}
  }
`);

export const CONTRIBUTE_SPA_FIELDS = graphql(`
  fragment ContributeSpaFields on SpaWithRelationsGraphql {
    ${CONTRIBUTION}
  }
`);

/** A place as the list of what a user has contributed shows it; all kinds tell the same. */
export type ServerContribution = ResultOf<typeof CONTRIBUTE_WHERE_FIELDS>;
