import { graphql, type ItemOf, type ResultOf } from './graphql';

export const GET_STICKER_TYPE = graphql(`
  query getStickerTypes($filter: StickerTypeFilter) {
    getStickerTypes(filter: $filter) {
      count
      data {
        id
        name
        cover {
          id
          url
          urlBlur
        }
      }
    }
  }
`);

export const GET_STICKER_BY_TYPE = graphql(`
  query getStickerTypes($filter: StickerFilter) {
    getStickers(filter: $filter) {
      count
      data {
        id
        url
        urlBlur
        metadata
      }
    }
  }
`);

export type ServerStickerType = ItemOf<ResultOf<typeof GET_STICKER_TYPE>['getStickerTypes']['data']>;
export type ServerSticker = ItemOf<ResultOf<typeof GET_STICKER_BY_TYPE>['getStickers']['data']>;
