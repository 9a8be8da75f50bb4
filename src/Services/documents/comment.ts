import { CHILD_COMMENT_FIELDS, COMMENT_FIELDS } from './fragments';
import { graphql } from './graphql';

export const GET_COMMENT_LIST_QUERY = graphql(
  `
    query getComments($filter: CommentFilter) {
      getComments(filter: $filter) {
        commentPrevCount
        commentNextCount
        childCommentPrevCount
        childCommentNextCount
        count
        data {
          ...CommentFields
          childComments {
            ...ChildCommentFields
          }
        }
      }
    }
  `,
  [COMMENT_FIELDS, CHILD_COMMENT_FIELDS],
);

export const GET_CHILD_COMMENT_LIST_QUERY = graphql(
  `
    query getChildComments($filter: ChildCommentFilter) {
      getChildComments(filter: $filter) {
        childCommentPrevCount
        childCommentNextCount
        count
        data {
          ...ChildCommentFields
        }
      }
    }
  `,
  [CHILD_COMMENT_FIELDS],
);

export const CREATE_COMMENT_MUTATION = graphql(`
  mutation createComment($input: CreateCommentRequest!) {
    createComment(input: $input) {
      id
    }
  }
`);

export const CREATE_CHILD_COMMENT_MUTATION = graphql(`
  mutation createChildComment($input: CreateChildCommentRequest!) {
    createChildComment(input: $input) {
      id
    }
  }
`);

export const UPDATE_COMMENT_BY_ID_MUTATION = graphql(`
  mutation updateComment($id: Float!, $input: UpdateCommentRequest!) {
    updateComment(id: $id, input: $input)
  }
`);

export const UPDATE_CHILD_COMMENT_BY_ID_MUTATION = graphql(`
  mutation updateChildComment($id: Float!, $input: UpdateCommentRequest!) {
    updateChildComment(id: $id, input: $input)
  }
`);

export const DELETE_COMMENT_BY_ID_MUTATION = graphql(`
  mutation deleteComment($id: Float!) {
    deleteComment(id: $id)
  }
`);

export const DELETE_CHILD_COMMENT_BY_ID_MUTATION = graphql(`
  mutation deleteChildComment($id: Float!) {
    deleteChildComment(id: $id)
  }
`);
