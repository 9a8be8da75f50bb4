/*
 * Has one phone write while the other person's app is still closed, then opens that app. Loading
 * the conversation list there must turn the message from SENT into RECEIVED and leave it counted
 * as unread.
 */
import { inWorld } from '../testWorld';
import { until } from '../until';
import { MessageActions as A, MessageSelectors as S } from '.';

const [LINH, MINH] = [1, 2];
const conversationCode = `pair-${LINH}-${MINH}`;

test(
  'what was written to a closed app is counted and reported as received when it opens',
  inWorld(async ({ world }, open) => {
    const linh = await open(LINH);
    linh.chat.initSocket();
    linh.chat.addMessage({
      conversationCode,
      userId: LINH,
      messageType: 'SIMPLE_MESSAGES',
      message: 'Ngủ chưa?',
    });
    const find = () => [...world.messages.values()].find(({ message }) => message === 'Ngủ chưa?');
    // Minh may open only now: reportArrival passes over a last message whose status is not SENT.
    await until(() => find()?.status === 'SENT');

    const minh = await open(MINH);
    await minh.ask(A.getConversationsRequest({}));
    await until(() => find()?.status === 'RECEIVED');
    expect(minh.read(S.selectUnreadTotal)).toBeGreaterThan(0);
  }),
);
