import { MessageActions, MessageSelectors } from '@/State/Message';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TabMessage } from './TabMessage';

const mapStateToProps = {
  conversations: MessageSelectors.selectConversations,
  foundConversations: MessageSelectors.selectFoundConversations,
};
const mapDispatchToProps = {
  getConversations: MessageActions.getConversationsRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(TabMessage);
