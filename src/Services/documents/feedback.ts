import { FEEDBACK_FIELDS } from './fragments';
import { graphql } from './graphql';

export const GET_PROFILE_FEEDBACK = graphql(
  `
    query getFeedbacks($filter: FeedbackFilter) {
      getFeedbacks(filter: $filter) {
        count
        data {
          ...FeedbackFields
        }
      }
    }
  `,
  [FEEDBACK_FIELDS],
);

export const CREATE_FEEDBACK_MUTATION = graphql(
  `
    mutation createFeedback($input: FeedbackRequest!) {
      createFeedback(feedback: $input) {
        ...FeedbackFields
      }
    }
  `,
  [FEEDBACK_FIELDS],
);

export const feedbacksUnblockAccountMutation = {
  mutation: graphql(`
    mutation feedbackUnblockAccount($input: FeedbackUnblockAccountInput) {
      postFeedbacksUnblockAccount(feedbackUnblockAccountInput: $input) {
        id
        content
      }
    }
  `),
};
