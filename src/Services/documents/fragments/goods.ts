import { graphql, type ResultOf } from '../graphql';

export const GOODS_CORE_FIELDS = graphql(`
  fragment GoodsCoreFields on GoodsWithRelationGraphql {
    id
    name
    content
    minPrice
    maxPrice
    currencyId
    measurementId
    verifyStatus
    reason
    reasonKey
    createdAt
    blockedAt
    administrativeDivision {
      id
      name
    }
    mediaContents {
      id
      url
      urlBackground
      urlBlur
      metadata
      resourceType
    }
    creator {
      id
      label
      name
      avatar {
        id
        urlTiny
        urlBlur
      }
    }
  }
`);
export type ServerGoods = ResultOf<typeof GOODS_CORE_FIELDS>;
