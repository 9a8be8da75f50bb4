import { graphql, type ResultOf } from '../graphql';

export const CORE_MEDIA_TO_VIEW_FIELDS = graphql(`
  fragment CoreMediaToViewFields on MediaContents {
    id
    url
    urlBlur
    urlOptimize
    resourceType
    metadata
  }
`);
export type ServerMedia = ResultOf<typeof CORE_MEDIA_TO_VIEW_FIELDS>;

export const CORE_MEDIA_POST = graphql(`
  fragment CoreMediaPostFields on MediaContents {
    id
    url
    urlOptimize
    urlTiny
    urlBackground
    metadata
    resourceType
  }
`);
