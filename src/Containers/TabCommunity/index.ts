import { LanguageSelectors } from '@/State/Language';
import { ProfileSelectors } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TabCommunity } from './TabCommunity';

const mapStateToProps = {
  language: LanguageSelectors.selectLanguage,
  token: ProfileSelectors.selectToken,
};

export type Props = BoundProps<typeof mapStateToProps>;
export default connectV2(mapStateToProps)(TabCommunity);
