/*
 * Gives the screen the language and the login action from the store. Props joins these with the
 * route params, and the logic hook takes its arguments from that type. The view imports it with
 * "import type", so the two modules form no cycle at run time.
 */
import type { ScreenOf } from '@/Navigation/service';
import { LanguageSelectors } from '@/State/Language';
import { ProfileActions } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { VerifySocialAccount } from './VerifySocialAccount';

const mapStateToProps = { language: LanguageSelectors.selectLanguage };
const mapDispatchToProps = { loginAction: ProfileActions.login };

export type Props = ScreenOf<'VERIFY_SOCIAL_ACCOUNT'> &
  BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(VerifySocialAccount);
