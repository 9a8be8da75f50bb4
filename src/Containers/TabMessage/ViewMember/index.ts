import type { ScreenOf } from '@/Navigation/service';
import { MessageActions, MessageSelectors } from '@/State/Message';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import type { NavigationHandle } from '@/Utils/navigationState';

import { ViewMember } from './ViewMember';

type ScreenProps = { navigation: NavigationHandle } & ScreenOf<'VIEW_MEMBER'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => ({
  currentUserId: ProfileSelectors.selectCurrentUserId(store) ?? undefined,
  isGroupAdmin: MessageSelectors.selectIsGroupAdmin(route.params?.conversationCode)(store),
});
const mapDispatchToProps = {
  createConversation: MessageActions.createConversationRequest,
  changeGroupAdmin: MessageActions.changeGroupAdminRequest,
  removeMemberFromGroup: MessageActions.removeMemberFromGroupRequest,
};

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ViewMember);
