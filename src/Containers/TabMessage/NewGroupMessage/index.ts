import type { ScreenOf } from '@/Navigation/service';
import { MessageActions } from '@/State/Message';
import { connectV2, type BoundProps } from '@/Utils/connect';
import type { NavigationHandle } from '@/Utils/navigationState';

import { NewGroupMessage } from './NewGroupMessage';

const mapDispatchToProps = { createConversation: MessageActions.createConversationRequest };

type ScreenProps = { navigation: NavigationHandle } & ScreenOf<'NEW_GROUP_MESSAGE'>;
export type Props = ScreenProps & BoundProps<object, typeof mapDispatchToProps>;
export default connectV2(undefined, mapDispatchToProps)(NewGroupMessage);
