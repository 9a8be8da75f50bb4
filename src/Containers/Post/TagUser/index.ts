/*
 * Connects the friend picker to the store: the friends and their total come in as props, and
 * getFriendList dispatches the request for them.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { ScreenOf } from '@/Navigation/service';
import { FriendActions, FriendSelectors } from '@/State/Friend';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TagUser } from './TagUser';

type ScreenProps = { navigation: NavigationProp<ParamListBase> } & ScreenOf<'TAG_USER'>;

const mapStateToProps = (store: RootState) => ({
  friendList: FriendSelectors.selectFriendList(store),
  friendTotal: FriendSelectors.selectFriendTotal(store),
});
const mapDispatchToProps = { getFriendList: FriendActions.getFriendListRequest };

/**
 * Derived from the maps, so a change to them reaches the screen's types. The screen imports it as
 * a type only, which keeps the two modules from needing each other at run time.
 */
export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(TagUser);
