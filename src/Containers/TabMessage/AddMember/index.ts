import type { ScreenOf } from '@/Navigation/service';
import { MessageActions, MessageSelectors } from '@/State/Message';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import type { NavigationHandle } from '@/Utils/navigationState';

import { AddMember } from './AddMember';

type ScreenProps = { navigation: NavigationHandle } & ScreenOf<'ADD_MEMBER'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => ({
  conversation: MessageSelectors.selectConversation(route.params?.conversationCode)(store),
});
const mapDispatchToProps = { addMember: MessageActions.addMemberRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(AddMember);
