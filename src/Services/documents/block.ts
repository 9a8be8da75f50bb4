import { CORE_MEDIA_TO_VIEW_FIELDS } from './fragments';
import { graphql } from './graphql';

export const getBlockedUserQuery = {
  query: graphql(
    `
      query getBlockedUser($filter: UserBlockSearchFilter) {
        findUserBlockByUserId(filter: $filter) {
          count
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
};

export const blockUserMutation = {
  mutation: graphql(`
    mutation blockUser($id: Float!) {
      blockUser(id: $id)
    }
  `),
};

export const unblockUserMutation = {
  mutation: graphql(`
    mutation unblockUser($id: Float!) {
      unblockUser(id: $id)
    }
  `),
};
