import { graphql, type ResultOf } from '../graphql';
import { CORE_MEDIA_POST } from './media';
import {
  CORE_DRINK_FIELDS,
  CORE_FOOD_FIELDS,
  CORE_SPA_FIELDS,
  CORE_STAY_FIELDS,
  CORE_WHERE_FIELDS,
} from './place';
import { CORE_GET_PLAN_FIELDS, CORE_PLAN_TASKS_FIELDS } from './plan';

export const CORE_POST_BASE_FIELDS = graphql(
  `
    fragment CorePostBaseFields on PostsWithRelationsGraphql {
      id
      content
      rawContent
      postType
      showOnProfile
      isPublicCommunity
      hasCheckIn
      accessType
      averagePoint
      point
      totalLike
      totalShare
      totalComment
      metadata
      blockedAt
      createdAt
      whereId
      drinkId
      foodId
      stayId
      planId
      transportId
      storeId
      spaId
      creator {
        id
        name
        username
        label
        avatar {
          id
          url
          urlTiny
          urlOptimize
        }
      }
      mediaContents {
        id
        url
        urlBlur
        urlOptimize
        urlTiny
        urlBackground
        metadata
        resourceType
      }
      firstMediaContent {
        urlBlur
        urlBackground
        resourceType
        metadata
      }
      backgroundPost {
        url
        color
        colorMentionUser
        colorMentionLocation
      }
      tagPost {
        user {
          id
          name
          avatar {
            id
            url
            urlTiny
            urlOptimize
          }
        }
      }
      where {
        ...CoreWhereFields
        mediaContents {
          ...CoreMediaPostFields
        }
      }
      drink {
        ...CoreDrinkFields
        mediaContents {
          ...CoreMediaPostFields
        }
      }
      food {
        ...CoreFoodFields
        mediaContents {
          ...CoreMediaPostFields
        }
      }
      stay {
        ...CoreStayFields
        mediaContents {
          ...CoreMediaPostFields
        }
      }
      spa {
        ...CoreSpaFields
        mediaContents {
          ...CoreMediaPostFields
        }
      }
      plan {
        ...CoreGetPlanFields
        tasks {
          ...CorePlanTasksFields
          beginTime
          taskDate
          note
          indexDate
        }
      }
      likes {
        emoticonType
      }
      liked
      statisticReaction {
        count
        emoticonType
      }
      bookmarked
    }
  `,
  [
    CORE_WHERE_FIELDS,
    CORE_DRINK_FIELDS,
    CORE_FOOD_FIELDS,
    CORE_STAY_FIELDS,
    CORE_SPA_FIELDS,
    CORE_GET_PLAN_FIELDS,
    CORE_PLAN_TASKS_FIELDS,
    CORE_MEDIA_POST,
  ],
);

type PostFields = ResultOf<typeof CORE_POST_BASE_FIELDS>;
/** `sourcePost` is the post that a share shows. */
export type ServerPost = PostFields & { sourcePost?: PostFields | null };
