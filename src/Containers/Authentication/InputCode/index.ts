import { LanguageSelectors } from '@/State/Language';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { ScreenProps } from '../screenProps';
import { InputCode } from './InputCode';

const mapStateToProps = { language: LanguageSelectors.selectLanguage };

export type Props = ScreenProps<{ email?: string }> & BoundProps<typeof mapStateToProps>;
export default connectV2(mapStateToProps)(InputCode);
