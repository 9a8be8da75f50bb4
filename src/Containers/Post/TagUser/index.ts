import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import { FriendActions, FriendSelectors } from '@/State/Friend';
import type { DraftUser } from '@/State/PostDraft';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TagUser } from './TagUser';

type ScreenProps = {
  navigation: NavigationProp<ParamListBase>;
  route: {
    params: {
      listUserSelected?: readonly DraftUser[];
      /** Gets the whole selection, in the order of choosing. */
      onNext: (users: DraftUser[]) => void;
    };
  };
};

const mapStateToProps = (store: RootState) => ({
  friendList: FriendSelectors.selectFriendList(store),
  friendTotal: FriendSelectors.selectFriendTotal(store),
});
const mapDispatchToProps = { getFriendList: FriendActions.getFriendListRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(TagUser);
