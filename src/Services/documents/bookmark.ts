import {
  CORE_DRINK_FIELDS,
  CORE_FOOD_FIELDS,
  CORE_POST_BASE_FIELDS,
  CORE_SPA_FIELDS,
  CORE_STAY_FIELDS,
  CORE_WHERE_FIELDS,
  VOUCHER_FULL_FIELDS,
} from './fragments';
import { graphql, type ItemOf, type ResultOf } from './graphql';

export const GET_LOCATION_BOOKMARK = graphql(
  `
    query getBookmarks($filter: BookmarkFilter) {
      getBookmarks(filter: $filter) {
        data {
          id
          foodId
          drinkId
          stayId
          whereId
          spaId
          userId
          where {
            ...CoreWhereFields
          }
          drink {
            ...CoreDrinkFields
          }
          food {
            ...CoreFoodFields
          }
          stay {
            ...CoreStayFields
          }
          spa {
            ...CoreSpaFields
          }
        }
        count
      }
    }
  `,
  [CORE_WHERE_FIELDS, CORE_DRINK_FIELDS, CORE_FOOD_FIELDS, CORE_STAY_FIELDS, CORE_SPA_FIELDS],
);

export const GET_POST_BOOKMARK = graphql(
  `
    query getBookmarks($filter: BookmarkFilter) {
      getBookmarks(filter: $filter) {
        count
        data {
          id
          userId
          post {
            ...CorePostBaseFields
            sourcePost {
              ...CorePostBaseFields
            }
          }
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const GET_VOUCHER_BOOKMARK = graphql(
  `
    query getBookmarks($filter: BookmarkFilter) {
      getBookmarks(filter: $filter) {
        count
        data {
          id
          voucherId
          voucher {
            ...VoucherFullFields
          }
        }
      }
    }
  `,
  [VOUCHER_FULL_FIELDS],
);

export const CREATE_BOOKMARK_MUTATION = graphql(`
  mutation createBookmark($input: BookmarkRequest!) {
    createBookmark(input: $input) {
      id
    }
  }
`);

export const DELETE_BOOKMARK_BY_ID = graphql(`
  mutation deleteBookmark($id: Float!) {
    deleteBookmark(id: $id)
  }
`);

type BookmarkOf<Document> =
  ResultOf<Document> extends { getBookmarks: { data: infer Saved } } ? ItemOf<Saved> : never;
export type ServerLocationBookmark = BookmarkOf<typeof GET_LOCATION_BOOKMARK>;
export type ServerPostBookmark = BookmarkOf<typeof GET_POST_BOOKMARK>;
export type ServerVoucherBookmark = BookmarkOf<typeof GET_VOUCHER_BOOKMARK>;
