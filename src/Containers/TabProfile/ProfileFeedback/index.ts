import { FeedbackActions, FeedbackSelectors } from '@/State/Feedback';
import { ProfileSelectors } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ProfileFeedback } from './ProfileFeedback';

const mapStateToProps = {
  feedbackList: FeedbackSelectors.selectFeedbackList,
  total: FeedbackSelectors.selectFeedbackTotal,
  currentUser: ProfileSelectors.selectCurrentUser,
  avatar: ProfileSelectors.selectCurrentUserAvatar,
};
const mapDispatchToProps = { getFeedback: FeedbackActions.getFeedbackRequest };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ProfileFeedback);
