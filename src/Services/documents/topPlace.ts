import { TOP_PLACE } from './fragments/selections';
import { graphql, type ItemOf, type ResultOf } from './graphql';

export const GET_TOP_WHERE = graphql(`
  query getTopWhere($filter: TopSameTypeFilter!) {
    getTopWhere(filter: $filter) {
      ${TOP_PLACE}
    }
  }
`);

export const GET_TOP_STAY = graphql(`
  query getTopStay($filter: TopSameTypeFilter!) {
    getTopStay(filter: $filter) {
      ${TOP_PLACE}
    }
  }
`);

export const GET_TOP_DRINK = graphql(`
  query getTopDrink($filter: TopSameTypeFilter!) {
    getTopDrink(filter: $filter) {
      ${TOP_PLACE}
    }
  }
`);

export const GET_TOP_FOOD = graphql(`
  query getTopFood($filter: TopSameTypeFilter!) {
    getTopFood(filter: $filter) {
      ${TOP_PLACE}
    }
  }
`);

/** The key under which each kind's document answers. */
export const TOP_SUGGESTION_RESPONSE_TYPE = {
  DRINK: 'getTopDrink',
  STAY: 'getTopStay',
  FOOD: 'getTopFood',
  WHERE: 'getTopWhere',
} as const;

export type ServerTopPlace = ItemOf<ResultOf<typeof GET_TOP_WHERE>['getTopWhere']>;
