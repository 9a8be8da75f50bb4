import { CORE_POST_BASE_FIELDS } from './fragments';
import { graphql } from './graphql';

export const GET_POST_QUERY = graphql(
  `
    query getPost($filter: PostFilter) {
      getPost(filter: $filter) {
        ...CorePostBaseFields
        sourcePost {
          ...CorePostBaseFields
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const CREATE_POST_MUTATION = graphql(
  `
    mutation createPost($input: CreatePostRequest!) {
      createPost(post: $input) {
        ...CorePostBaseFields
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const CREATE_SHARE_PLAN_POST = graphql(
  `
    mutation sharePlanToPost($input: PostSharePlanInput!) {
      sharePlanToPost(postSharePlan: $input) {
        ...CorePostBaseFields
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const CREATE_SHARE_MY_MAP = graphql(
  `
    mutation shareMyMap($input: ShareMyMapInput!) {
      shareMyMap(data: $input) {
        ...CorePostBaseFields
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const CREATE_SHARE_POST = graphql(
  `
    mutation sharePost($input: CreatePostShareRequest!) {
      sharePost(createPostShareRequest: $input) {
        ...CorePostBaseFields
        sourcePost {
          ...CorePostBaseFields
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const UPDATE_POST_MUTATION = graphql(`
  mutation updatePost($id: Float!, $input: UpdatePostRequest!) {
    updatePost(id: $id, input: $input)
  }
`);

export const DELETE_POST_MUTATION = graphql(`
  mutation deletePost($id: Float!) {
    deletePost(id: $id)
  }
`);

export const backgroundDefault = graphql(`
  query getBackgroundPostDefault {
    getBackgroundPostDefault {
      data {
        color
        colorMentionUser
        colorMentionLocation
        backgroundPost
      }
    }
  }
`);
