import {
  CONTRIBUTE_DRINK_FIELDS,
  CONTRIBUTE_FOOD_FIELDS,
  CONTRIBUTE_SPA_FIELDS,
  CONTRIBUTE_STAY_FIELDS,
  CONTRIBUTE_WHERE_FIELDS,
} from './fragments';
import { graphql } from './graphql';

export const GET_CONTRIBUTE_STATISTIC_QUERY = graphql(`
  query getContributeStatistic {
    getContributeStatistic {
      totalWhere
      totalFood
      totalDrink
      totalStay
      totalSpa
      totalPost
      totalGoods
    }
  }
`);

export const GET_CONTRIBUTE_WHERE_QUERY = graphql(
  `
    query getWheres($whereFilter: WhereFilter, $whereSearch: FullLocationSearch) {
      getWheres(whereFilter: $whereFilter, whereSearch: $whereSearch) {
        count
        countAccepted
        countNotAccepted
        data {
          ...ContributeWhereFields
        }
      }
    }
  `,
  [CONTRIBUTE_WHERE_FIELDS],
);

export const GET_CONTRIBUTE_FOOD_QUERY = graphql(
  `
    query getFoods($foodFilter: FoodFilter, $foodSearch: FullLocationSearch) {
      getFoods(foodFilter: $foodFilter, foodSearch: $foodSearch) {
        count
        countAccepted
        countNotAccepted
        data {
          ...ContributeFoodFields
        }
      }
    }
  `,
  [CONTRIBUTE_FOOD_FIELDS],
);

export const GET_CONTRIBUTE_DRINK_QUERY = graphql(
  `
    query getDrinks($drinkFilter: DrinkFilter, $drinkSearch: FullLocationSearch) {
      getDrinks(drinkFilter: $drinkFilter, drinkSearch: $drinkSearch) {
        count
        countAccepted
        countNotAccepted
        data {
          ...ContributeDrinkFields
        }
      }
    }
  `,
  [CONTRIBUTE_DRINK_FIELDS],
);

export const GET_CONTRIBUTE_STAY_QUERY = graphql(
  `
    query getStays($stayFilter: StayFilter, $staySearch: FullLocationSearch) {
      getStays(stayFilter: $stayFilter, staySearch: $staySearch) {
        count
        countAccepted
        countNotAccepted
        data {
          ...ContributeStayFields
        }
      }
    }
  `,
  [CONTRIBUTE_STAY_FIELDS],
);

export const GET_CONTRIBUTE_SPA_QUERY = graphql(
  `
    query getSpas($spaFilter: SpaFilter, $spaSearch: FullLocationSearch) {
      getSpas(spaFilter: $spaFilter, spaSearch: $spaSearch) {
        count
        countAccepted
        countNotAccepted
        data {
          ...ContributeSpaFields
        }
      }
    }
  `,
  [CONTRIBUTE_SPA_FIELDS],
);
