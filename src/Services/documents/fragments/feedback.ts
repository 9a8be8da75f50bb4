import { graphql } from '../graphql';

export const FEEDBACK_FIELDS = graphql(`
  fragment FeedbackFields on FeedbackWithRelationsGraphql {
    id
    userId
    content
    reason
    createdAt
    mediaContents {
      id
      url
      urlBlur
      urlBackground
      resourceType
      metadata
    }
  }
`);
