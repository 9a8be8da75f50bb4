import { MessageActions } from '@/State/Message';
import { connectV2, type BoundProps } from '@/Utils/connect';
import type { NavigationHandle } from '@/Utils/navigationState';

import { NewPairMessage } from './NewPairMessage';

const mapDispatchToProps = { createConversation: MessageActions.createConversationRequest };

export type Props = { navigation: NavigationHandle } & BoundProps<object, typeof mapDispatchToProps>;
export default connectV2(undefined, mapDispatchToProps)(NewPairMessage);
