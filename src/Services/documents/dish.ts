import { FULL_FOOD_FIELDS } from './fragments';
import { graphql, type ItemOf, type ResultOf } from './graphql';

const DISH = `
  id
  name
  description
  mediaContents {
    id
    url
    urlBlur
    urlTiny
    urlBackground
    urlOptimize
    resourceType
    metadata
  }
`;

export const GET_DISHES_MUST_TRY = graphql(`
  query getDishesMustTry($filter: DishFilter) {
    getDishesMustTry: getSpecialDishes(dishFilter: $filter) {
      count
      data {
        ${DISH}
      }
    }
  }
`);

export const GET_DISH_BY_ID = graphql(`
  query getDishById($id: Float!) {
    getDishById(id: $id) {
      ${DISH}
    }
  }
`);

export const GET_FOOD_BY_DISH_QUERY = graphql(
  `
    query getFoodByDish($dishId: Float!, $filter: FoodFilter) {
      getFoodByDish: getRestaurantByDishId(dishId: $dishId, foodFilter: $filter) {
        count
        data {
          ...FullFoodFields
        }
      }
    }
  `,
  [FULL_FOOD_FIELDS],
);

export type ServerDish = ItemOf<ResultOf<typeof GET_DISHES_MUST_TRY>['getDishesMustTry']['data']>;
