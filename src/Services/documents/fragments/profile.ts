import { graphql } from '../graphql';

export const CORE_PROFILE_BASE_FIELDS = graphql(`
  fragment CoreProfileBaseFields on Profile {
    id
    name
    username
    introduction
    totalFollower
    totalFollowing
    totalPost
    email
    address
    gender
    birthday
    profession
    phone
    publicField
    bio
    label
    blockedAt
    followers {
      id
      followStatus
    }
    followings {
      id
      followStatus
    }
    isSetPassword
  }
`);
