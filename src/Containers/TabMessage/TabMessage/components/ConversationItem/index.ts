import { MessageActions, MessageSelectors, type ConversationRecord } from '@/State/Message';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ConversationItemView } from './ConversationItem';

type OwnProps = {
  conversation: ConversationRecord;
  onPressDeleteOption: (conversationCode: string) => void;
};

const mapStateToProps = (
  store: Parameters<ReturnType<typeof MessageSelectors.selectLastMessageText>>[0],
  { conversation }: OwnProps,
) => ({
  lastMessageText: MessageSelectors.selectLastMessageText(conversation.conversationCode)(store),
  unsentStatus: MessageSelectors.selectUnsentStatus(conversation.conversationCode)(store),
});
const mapDispatchToProps = { changeNotifyStatus: MessageActions.changeNotifyStatusRequest };

export type Props = OwnProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export const ConversationItem = connectV2(mapStateToProps, mapDispatchToProps)(ConversationItemView);
