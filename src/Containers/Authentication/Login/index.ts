/*
 * Connects the login screen to the store: the selectors and actions in the two maps reach `Login`
 * as props.
 */
import type { ScreenOf } from '@/Navigation/service';
import { FeedbackActions } from '@/State/Feedback';
import { LanguageSelectors } from '@/State/Language';
import { ProfileActions, ProfileSelectors } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { Login } from './Login';

const mapStateToProps = {
  lastUserEmail: ProfileSelectors.selectLastUserEmail,
  language: LanguageSelectors.selectLanguage,
  blockInfo: ProfileSelectors.selectBlockInfo,
};
const mapDispatchToProps = {
  setBlockInfo: ProfileActions.setBlockInfo,
  loginAction: ProfileActions.login,
  feedbacksUnblockAccount: FeedbackActions.createUnblockAccountFeedbackRequest,
};

/**
 * Derived from the maps, so a new entry there is typed without further work. Hooks such as
 * `useUnblockRequest` pick their arguments from this type.
 */
export type Props = ScreenOf<'LOGIN'> & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(Login);
