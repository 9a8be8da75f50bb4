import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import { formatMessage, MessageActions, type MessageRecord } from '@/State/Message';
import { messageService } from '@/State/Message/service';
import { ProfileActions } from '@/State/Profile';
import { startStore } from '@/State/testStore';
import { setStoreHandle } from '@/Utils/storeHandle';

import { useForwarding } from '../useForwarding';
import { SendButton } from './SendButton';

function Receiver({ message }: { message: MessageRecord }) {
  return <SendButton {...useForwarding({ message }).toGroup('group')} />;
}

/** Somebody shares a message of another conversation; whatever is sent fails at first. */
const open = () => {
  setLocale('en');
  jest.useFakeTimers();
  const store = startStore({});
  setStoreHandle(store);
  const session = { token: 'T', refreshToken: 'R', isSetPassword: true };
  store.dispatch(ProfileActions.login({ ...session, currentUser: { id: 1 } }));
  const keep = (message: object) =>
    act(() => {
      store.dispatch(MessageActions.updateOrSaveMessage({ targetMessage: message as MessageRecord }));
    });
  const sent: MessageRecord[] = [];
  jest.spyOn(messageService, 'addMessage').mockImplementation((given) => {
    sent.push({ ...formatMessage(), ...given, status: 'FAILURE' });
    keep(sent.at(-1)!);
  });
  const text = { messageType: 'SIMPLE_MESSAGES' as const, message: 'Hi' };
  const message = { ...formatMessage(), id: 'm', conversationCode: 'source', ...text };
  keep(message);
  render(
    <Provider store={store}>
      <Receiver message={message} />
    </Provider>,
  );
  const remove = (messageId: string) =>
    act(() => {
      const removal = { conversationCode: 'group', messageId, isDeleteLocal: true };
      store.dispatch(MessageActions.deleteMessageRequest(removal));
    });
  return { message, sent, keep, remove };
};

test('a button follows its message: what failed and was deleted in the conversation can be sent, not what has arrived', () => {
  const { sent, keep, remove } = open();
  fireEvent.press(screen.getByText('Send'));
  screen.getByText('Retry');
  remove(sent[0]!.id);
  // Sooner it would be a double press.
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getByText('Send'));
  keep({ ...sent[1]!, id: 'copy', status: 'SENT' });
  screen.getByText('Sent');
  // Far back in a long conversation it is not held any more.
  remove('copy');
  expect(screen.getByText('Sent')).toBeTruthy();
});

test('what its sender has taken back meanwhile is not sent on', () => {
  const { message, sent, keep } = open();
  keep({ ...message, messageType: 'DELETED_MESSAGE' });
  fireEvent.press(screen.getByText('Send'));
  expect([sent, !!screen.getByText('Send')]).toEqual([[], true]);
});
