import type { CommunityUser } from '@/State/Community';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { UserCard as View } from './UserCard';

type OwnProps = { user: CommunityUser };

const mapStateToProps = (store: RootState, { user }: OwnProps) => ({
  isOwner: ProfileSelectors.selectCurrentUserId(store) === user.id,
});

export type Props = OwnProps & BoundProps<typeof mapStateToProps>;
/** A user whom the search has found, with a way to write to them. */
export const UserCard = connectV2(mapStateToProps)(View);
