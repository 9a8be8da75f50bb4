/*
 * Connects the screen to the store for the language and joins that with the route props, which
 * carry the address.
 */
import type { ScreenOf } from '@/Navigation/service';
import { LanguageSelectors } from '@/State/Language';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { InputCode } from './InputCode';

const mapStateToProps = { language: LanguageSelectors.selectLanguage };

export type Props = ScreenOf<'INPUT_CODE'> & BoundProps<typeof mapStateToProps>;
export default connectV2(mapStateToProps)(InputCode);
