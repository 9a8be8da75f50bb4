import { BlockActions, BlockSelectors } from '@/State/Block';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { BlockedList } from './BlockedList';

const mapStateToProps = {
  blockedUsers: BlockSelectors.selectBlockedUsers,
  blockedUserTotal: BlockSelectors.selectBlockedUserTotal,
};
const mapDispatchToProps = {
  getBlockedUsers: BlockActions.getBlockedUsersRequest,
  blockUser: BlockActions.blockUserRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(BlockedList);
