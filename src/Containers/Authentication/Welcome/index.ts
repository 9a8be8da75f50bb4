/*
 * Binds Welcome to the language in the store and to the action that changes it. The view gets that
 * action as changeLanguage, and Props follows from the two maps.
 */
import { LanguageActions, LanguageSelectors } from '@/State/Language';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { Welcome } from './Welcome';

const mapStateToProps = { language: LanguageSelectors.selectLanguage };
const mapDispatchToProps = { changeLanguage: LanguageActions.setLanguageLocal };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(Welcome);
