import { COMMENT_FIELDS, GOODS_CORE_FIELDS } from './fragments';
import { graphql, type ItemOf, type ResultOf } from './graphql';

export const GET_MY_GOOD_LIST_QUERY = graphql(
  `
    query getMyGoods($filter: GoodsFilter) {
      getGoods: getMyGoods(filter: $filter) {
        count
        countAccepted
        countNotAccepted
        data {
          ...GoodsCoreFields
        }
      }
    }
  `,
  [GOODS_CORE_FIELDS],
);

export const GET_GOOD_LIST_QUERY = graphql(
  `
    query getGoods($filter: GoodsFilter, $q: String) {
      getGoods(filter: $filter, q: $q) {
        count
        data {
          ...GoodsCoreFields
        }
      }
    }
  `,
  [GOODS_CORE_FIELDS],
);

export const GET_GOODS_BY_ID_QUERY = graphql(
  `
    query getMyGoodById($filter: GoodsFilter, $id: Float!) {
      getGoodsById(filter: $filter, id: $id) {
        ...GoodsCoreFields
      }
    }
  `,
  [GOODS_CORE_FIELDS],
);

export const CREATE_CONTRIBUTE_ITEM_MUTATION = graphql(`
  mutation createGoods($input: CreateGoodsRequest!) {
    createGoods(input: $input) {
      id
    }
  }
`);

export const UPDATE_GOOD_BY_ID_MUTATION = graphql(
  `
    mutation updateGoodsById($id: Float!, $input: UpdateGoodsRequest!) {
      updateGoodsById(id: $id, data: $input) {
        ...GoodsCoreFields
      }
    }
  `,
  [GOODS_CORE_FIELDS],
);

export const DELETE_GOODS_BY_ID = graphql(`
  mutation deleteGoods($id: Float!) {
    deleteGoods(id: $id)
  }
`);

export const GET_COMMENT_FOR_GOODS_LIST_QUERY = graphql(
  `
    query getCommentsForGoods($filter: CommentFilter) {
      getComments(filter: $filter) {
        count
        data {
          ...CommentFields
          metadata
        }
      }
    }
  `,
  [COMMENT_FIELDS],
);

export const CREATE_COMMENT_FOR_GOODS_MUTATION = graphql(`
  mutation createCommentForGoods($input: CreateCommentForGoodsRequest!) {
    createCommentForGoods(input: $input) {
      id
    }
  }
`);

export const UPDATE_COMMENT_GOODS_BY_ID_MUTATION = graphql(`
  mutation updateCommentForGoods($id: Float!, $input: UpdateCommentForGoodsRequest!) {
    updateCommentForGoods(id: $id, input: $input)
  }
`);

export const DELETE_COMMENT_GOODS_BY_ID_MUTATION = graphql(`
  mutation deleteCommentForGoods($id: Float!) {
    deleteCommentForGoods(id: $id)
  }
`);

export type ServerGoodsComment = ItemOf<
  ResultOf<typeof GET_COMMENT_FOR_GOODS_LIST_QUERY>['getComments']['data']
>;
