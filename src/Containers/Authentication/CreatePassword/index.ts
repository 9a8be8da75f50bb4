/*
 * Connects the screen to the store, from which it gets the language and the action for a newly
 * created password.
 */
import { LanguageSelectors } from '@/State/Language';
import { ProfileActions } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { CreatePassword } from './CreatePassword';

const mapStateToProps = { language: LanguageSelectors.selectLanguage };
const mapDispatchToProps = { createNewPasswordSuccess: ProfileActions.createNewPasswordSuccess };

/**
 * Derived from both maps, so an entry added there also reaches the type of the screen's props.
 */
export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(CreatePassword);
