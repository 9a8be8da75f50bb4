import { CORE_MEDIA_TO_VIEW_FIELDS } from './fragments';
import { graphql } from './graphql';

export const followUserMutation = {
  mutationFollowUser: graphql(`
    mutation followUser($followingId: Float!) {
      followUser(followingId: $followingId) {
        success
        message
      }
    }
  `),
  mutationUnFollowUser: graphql(`
    mutation unFollowUser($followingId: Float!) {
      unFollowUser(followingId: $followingId) {
        success
        message
      }
    }
  `),
  mutationAcceptFollow: graphql(`
    mutation acceptFollow($followingId: Float!) {
      acceptFollow(followingId: $followingId) {
        success
        message
      }
    }
  `),
  mutationRejectFollower: graphql(`
    mutation rejectFollower($followingId: Float!) {
      rejectFollower(followingId: $followingId) {
        success
        message
      }
    }
  `),
};

export const getFollowListQuery = {
  queryFindFollowerByUserId: graphql(
    `
      query findFollowerByUserId($targetUserId: Float!, $filter: FollowSearchFilter) {
        findFollowerByUserId(targetUserId: $targetUserId, filter: $filter) {
          count
          data {
            id
            name
            avatar {
              ...CoreMediaToViewFields
            }
            followStatus
            label
          }
        }
      }
    `,
    [CORE_MEDIA_TO_VIEW_FIELDS],
  ),
  queryFindFollowingByUserId: graphql(
    `
      query findFollowingByUserId($targetUserId: Float!, $filter: FollowSearchFilter) {
        findFollowingByUserId(targetUserId: $targetUserId, filter: $filter) {
          count
          data {
            id
            name
            avatar {
              ...CoreMediaToViewFields
            }
            label
            followStatus
          }
        }
      }
    `,
    [CORE_MEDIA_TO_VIEW_FIELDS],
  ),
  queryFindFollowerRequestByUserId: graphql(
    `
      query findFollowerRequestByUserId($filter: FollowFilter) {
        findFollowerRequestByUserId(filter: $filter) {
          count
          data {
            id
            user {
              id
              name
              avatar {
                ...CoreMediaToViewFields
              }
              label
            }
            following {
              id
              name
              avatar {
                ...CoreMediaToViewFields
              }
              label
            }
            userId
            createdAt
            followStatus
            followed
          }
        }
      }
    `,
    [CORE_MEDIA_TO_VIEW_FIELDS],
  ),
  queryFindFollowingRequestByUserId: graphql(
    `
      query findFollowingRequestByUserId($filter: FollowFilter) {
        findFollowingRequestByUserId(filter: $filter) {
          count
          data {
            id
            user {
              id
              name
              avatar {
                ...CoreMediaToViewFields
              }
              label
            }
            following {
              id
              name
              avatar {
                ...CoreMediaToViewFields
              }
              label
            }
            followingId
            createdAt
            followStatus
          }
        }
      }
    `,
    [CORE_MEDIA_TO_VIEW_FIELDS],
  ),
  queryFindUserSuggestForFollow: graphql(
    `
      query findUserSuggestForFollowV2($filter: UserSuggestForFollowFilter!) {
        findUserSuggestForFollowV2(filter: $filter) {
          data {
            id
            name
            avatar {
              ...CoreMediaToViewFields
            }
          }
        }
      }
    `,
    [CORE_MEDIA_TO_VIEW_FIELDS],
  ),
  queryGetFollow: graphql(`
    query getFollow($filter: FollowFilter) {
      getFollow(filter: $filter) {
        followStatus
      }
    }
  `),
};

export const GET_FRIEND_LIST_QUERY = graphql(`
  query findFriendByUserId($filter: FollowSearchFilter) {
    findFriendByUserId(filter: $filter) {
      count
      data {
        id
        name
        label
        avatar {
          id
          urlBlur
          urlTiny
        }
      }
    }
  }
`);
