import { CORE_MEDIA_TO_VIEW_FIELDS } from './fragments';
import { graphql, type ItemOf, type ResultOf } from './graphql';

export const GET_REACTIONS = graphql(`
  query getReactions($filter: LikeFilter) {
    getReactions(filter: $filter) {
      count
      data {
        emoticonType
        user {
          id
          name
          avatar {
            url
            urlOptimize
          }
          label
          followings {
            id
            followStatus
          }
        }
      }
    }
  }
`);

export const GET_SHARES = graphql(`
  query getUserIdShareByPostId($postId: Float!, $filter: UserFilter) {
    getUserIdShareByPostId(filter: $filter, postId: $postId) {
      count
      data {
        id
        name
        avatar {
          url
          urlOptimize
        }
        label
        followings {
          id
          followStatus
        }
      }
    }
  }
`);

export const GET_TAGGED_USER_POST_QUERY = graphql(
  `
    query getTaggedUserByPostId($input: UserFilter, $postId: Float!) {
      getTaggedUserByPostId(filter: $input, postId: $postId) {
        count
        data {
          id
          name
          avatar {
            ...CoreMediaToViewFields
          }
          label
          followings {
            followStatus
          }
        }
      }
    }
  `,
  [CORE_MEDIA_TO_VIEW_FIELDS],
);

export const REACTION_SOCIAL_MUTATION = graphql(`
  mutation reactionSocial($input: ReactionRequest!) {
    reactionSocial(input: $input)
  }
`);

export type ServerReaction = ItemOf<ResultOf<typeof GET_REACTIONS>['getReactions']['data']>;
export type ServerShare = ItemOf<ResultOf<typeof GET_SHARES>['getUserIdShareByPostId']['data']>;
