/*
 * Gives the community tab the login token from the store, and makes the connected component the
 * default export.
 */
import { ProfileSelectors } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TabCommunity } from './TabCommunity';

const mapStateToProps = {
  token: ProfileSelectors.selectToken,
};

export type Props = BoundProps<typeof mapStateToProps>;
export default connectV2(mapStateToProps)(TabCommunity);
