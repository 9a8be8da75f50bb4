import { graphql, type ItemOf, type ResultOf } from './graphql';

export const GET_NOTIFICATION_LIST_QUERY = graphql(`
  query getNotifications($filter: NotificationFilter) {
    getNotifications(filter: $filter) {
      count
      data {
        id
        content
        userId
        read
        updatedAt
        createdAt
        participants
        notificationType
        lastEmoticonType
        targetPostId
        notificationFor
        status
        locationRequest {
          id
          name
          reason
        }
        targetPost {
          id
          content
          creatorId
          postType
          blockMessage
          reasonBlockKey
        }
        comment {
          id
          content
          userId
        }
        childComment {
          id
          content
        }
        eventCreator {
          id
          name
          avatar {
            id
            urlBlur
            urlTiny
          }
        }
        location {
          id
          name
        }
        feedback {
          reason
        }
        goods {
          id
          name
          reason
          reasonKey
          reasonBlockKey
          blockMessage
        }
        drink {
          id
          name
          reason
          reasonKey
          reasonBlockKey
          blockMessage
        }
        food {
          id
          name
          reason
          reasonKey
          reasonBlockKey
          blockMessage
        }
        where {
          id
          name
          reason
          reasonKey
          reasonBlockKey
          blockMessage
        }
        stay {
          id
          name
          reason
          reasonKey
          reasonBlockKey
          blockMessage
        }
        drinkId
        whereId
        foodId
        stayId
        voucher {
          id
          name
          reasonBlockKey
          reasonBlockMessage
        }
      }
    }
  }
`);

export const GET_COUNT_NEW_NOTIFICATION_QUERY = graphql(`
  query getCountUnRead {
    getCountUnRead {
      count
    }
  }
`);

export const READ_NOTIFICATION_MUTATION = graphql(`
  mutation readNotification($id: Float!) {
    readNotification(id: $id)
  }
`);

export const READ_ALL_NOTIFICATION = graphql(`
  mutation readAllNotification {
    readAllNotification
  }
`);

export const DELETE_NOTIFICATION_BY_ID_MUTATION = graphql(`
  mutation deleteNotification($id: Float!) {
    deleteNotification(id: $id)
  }
`);

export const getNotificationSettingQuery = {
  query: graphql(`
    query notificationSetting {
      getNotificationSettings {
        isFollowRequest
        isPost
        isFollowAccept
        isMessage
        isSystem
      }
    }
  `),
};

export const updateNotificationSettingMutation = {
  mutation: graphql(`
    mutation notificationSetting($data: NotificationSettingRequest!) {
      updateNotificationSetting(data: $data) {
        status
      }
    }
  `),
};

export type ServerNotification = ItemOf<
  ResultOf<typeof GET_NOTIFICATION_LIST_QUERY>['getNotifications']['data']
>;
