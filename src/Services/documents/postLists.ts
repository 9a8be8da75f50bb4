import { CORE_POST_BASE_FIELDS } from './fragments';
import { graphql } from './graphql';

export const GET_POSTS_QUERY = graphql(
  `
    query getPosts($filter: PostFilter) {
      getPosts(filter: $filter) {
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

export const GET_POST_ALL = graphql(
  `
    query getPostAll($filter: PostFilter!, $targetUserId: Float!) {
      getPostAll(filter: $filter, targetUserId: $targetUserId) {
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

export const GET_POST_TIME = graphql(
  `
    query getPostTime($filter: PostTimeFilter) {
      getPostTime(filter: $filter) {
        count
        data {
          timeValue
          valueMonth {
            ...CorePostBaseFields
            sourcePost {
              ...CorePostBaseFields
            }
          }
          valueDay {
            ...CorePostBaseFields
            sourcePost {
              ...CorePostBaseFields
            }
          }
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const GET_POST_LOCATION = graphql(
  `
    query getPostLocation($filter: PostLocationFilter) {
      getPostLocation(filter: $filter) {
        count
        data {
          key
          valueCountry {
            ...CorePostBaseFields
            sourcePost {
              ...CorePostBaseFields
            }
          }
          valueAreaLevel1 {
            ...CorePostBaseFields
            sourcePost {
              ...CorePostBaseFields
            }
          }
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const GET_FASCINATING_EXPERIENCE_QUERY = graphql(
  `
    query getFascinatingExperience($filter: PostFilter, $adId: Float) {
      getFascinatingExperience(filter: $filter, adId: $adId) {
        count
        data {
          ...CorePostBaseFields
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);

export const GET_SETTING_SHARE_PLAN_QUERY = graphql(
  `
    query getSettingSharePlan($filter: PostFilter) {
      getSettingSharePlan(filter: $filter) {
        count
        data {
          ...CorePostBaseFields
        }
      }
    }
  `,
  [CORE_POST_BASE_FIELDS],
);
