/*
 * Binds SignUp to the store. Props is derived from mapStateToProps, so an entry added there
 * reaches the type too.
 */
import { LanguageSelectors } from '@/State/Language';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { ScreenProps } from '../screenProps';
import { SignUp } from './SignUp';

const mapStateToProps = { language: LanguageSelectors.selectLanguage };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps>;
export default connectV2(mapStateToProps)(SignUp);
