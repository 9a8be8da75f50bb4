import type { CommunityUser } from '@/State/Community';
import { MessageActions } from '@/State/Message';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { UserCard as View } from './UserCard';

type OwnProps = { user: CommunityUser };

const mapStateToProps = (store: RootState, { user }: OwnProps) => ({
  isOwner: ProfileSelectors.selectCurrentUserId(store) === user.id,
});
const mapDispatchToProps = { createConversation: MessageActions.createConversationRequest };

export type Props = OwnProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
/** A user whom the search has found, with a way to write to them. */
export const UserCard = connectV2(mapStateToProps, mapDispatchToProps)(View);
