/*
 * Connects the screen to the store for the language, which goes with the request for a code.
 */
import { LanguageSelectors } from '@/State/Language';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ForgotPassword } from './ForgotPassword';

const mapStateToProps = { language: LanguageSelectors.selectLanguage };

export type Props = BoundProps<typeof mapStateToProps>;
export default connectV2(mapStateToProps)(ForgotPassword);
