import { CORE_POST_BASE_FIELDS } from './fragments';
import { graphql } from './graphql';

export const GET_POST_FOLLOWING_QUERY = graphql(
  `
    query getPostFollowing($filter: PostFilter) {
      getPostFollowing(filter: $filter) {
        count
        data {
          ...CorePostBaseFields
          sourcePost {
            ...CorePostBaseFields
          }
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const GET_POST_COMMUNITY_QUERY = graphql(
  `
    query getPostCommunity($filter: PostCommunityFilter) {
      getPostCommunity(filter: $filter) {
        data {
          ...CorePostBaseFields
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const SEARCH_USERS_COMMUNITY = graphql(`
  query searchUsersCommunity($input: BaseSearch!) {
    searchUsersCommunity(search: $input) {
      count
      data {
        id
        name
        label
        totalFollower
        totalPost
        avatar {
          id
          url
          urlTiny
          urlOptimize
        }
      }
    }
  }
`);

export const SEARCH_POST_COMMUNITY = graphql(
  `
    query searchPostsCommunity($input: BaseSearch!) {
      searchPostsCommunity(search: $input) {
        count
        data {
          ...CorePostBaseFields
          sourcePost {
            ...CorePostBaseFields
          }
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const SEARCH_LOCATION_COMMUNITY = graphql(
  `
    query searchLocationsCommunity($input: BaseSearch!) {
      searchLocationsCommunity(search: $input) {
        count
        data {
          ...CorePostBaseFields
          sourcePost {
            ...CorePostBaseFields
          }
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);
