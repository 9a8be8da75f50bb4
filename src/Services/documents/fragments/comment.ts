import { graphql, type ResultOf } from '../graphql';

const COMMENT = `
  id
  rawContent
  mediaContent {
    id
    urlBlur
    urlBackground
    metadata
  }
  sticker {
    id
    urlBlur
    urlOptimize
    metadata
  }
  createdAt
  user {
    id
    name
    label
    avatar {
      id
      urlBlur
      urlTiny
    }
  }
  totalLike
  statisticReaction {
    count
    emoticonType
  }
  likes {
    id
    emoticonType
  }
`;

export const COMMENT_FIELDS = graphql(`
  fragment CommentFields on CommentsWithRelationsGraphql {
    ${COMMENT}
    totalReply
  }
`);

export const CHILD_COMMENT_FIELDS = graphql(`
  fragment ChildCommentFields on ChildCommentWithRelationsGraphql {
    ${COMMENT}
  }
`);
export type ServerChildComment = ResultOf<typeof CHILD_COMMENT_FIELDS>;
