/*
 * Tests the message bar through its connected component, with a real store and with typing and
 * presses made on the screen. The open helper draws the bar for conversation 'a' and returns the
 * store, a way to choose QUESTION, and the mocked callbacks. Giving it an earlier store opens the
 * bar on what was left there. Timers are fake, so a send that waits goes out only when a test runs
 * them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { Provider } from 'react-redux';

import type { MessageInputHandle } from '@/Containers/TabMessage/MessageDetail/types';
import { keyboard } from '@/Device/keyboard';
import { usePanelRoom } from '@/HOOK/usePanelRoom';
import { setLocale } from '@/Locales';
import { MessageActions, MessageSelectors, type MessageRecord } from '@/State/Message';
import { ProfileActions } from '@/State/Profile';
import { startStore } from '@/State/testStore';
import { setStoreHandle } from '@/Utils/storeHandle';
import { getMessageKeyboardHeight } from '@/Utils/storeReaders';

import { MessageInput } from '.';

// useFocusEffect needs a navigator around it, and none is drawn here; the rest of the module stays
// real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));
// The mock still runs the real hook, so the bar works as usual while its draws can be counted by
// the calls.
jest.mock('@/HOOK/usePanelRoom', () => ({
  usePanelRoom: jest.fn(jest.requireActual('@/HOOK/usePanelRoom').usePanelRoom),
}));

const QUESTION = { id: 'q', conversationCode: 'a', userId: 2, userName: 'An', message: 'Mấy giờ?' };

const signIn = () => {
  const store = startStore({});
  // Serves readers such as getMessageKeyboardHeight, which are called without a store.
  setStoreHandle(store);
  const session = { token: 'T', refreshToken: 'R', isSetPassword: true };
  // User 1 is signed in and QUESTION is from user 2, so it counts as somebody else's message.
  store.dispatch(ProfileActions.login({ ...session, currentUser: { id: 1 } }));
  return store;
};
const open = (store = signIn()) => {
  const ref = createRef<MessageInputHandle>();
  const calls = { onSendTextMessage: jest.fn(), onTyping: jest.fn() };
  const isReplying = makeMutable(false);
  const others = {
    onSendMediaMessage: jest.fn(),
    onSendStickerMessage: jest.fn(),
    scrollToTop: jest.fn(),
    scrollToMessage: jest.fn(),
    onContainerInputLayout: jest.fn(),
  };
  const { unmount: close } = render(
    <Provider store={store}>
      <MessageInput
        ref={ref}
        conversationCode="a"
        isReplyingSharedValue={isReplying}
        sharedTranslateY={makeMutable(0)}
        scrollFloatingButtonRef={createRef()}
        {...calls}
        {...others}
      />
    </Provider>,
  );
  const answer = () => act(() => ref.current!.selectReplyMessage(QUESTION as MessageRecord));
  return { store, answer, close, ...calls };
};
const field = () => screen.getByPlaceholderText('Enter text');
const type = (text: string) => fireEvent.changeText(field(), text);
const send = () => fireEvent.press(screen.getByLabelText('Send'));

beforeEach(() => {
  jest.useFakeTimers();
  // The helpers above find the field and the button by their English words.
  setLocale('en');
});
afterEach(() => jest.useRealTimers());

test('an answer goes out with its question, and before what is written after it', () => {
  const { answer, onSendTextMessage: sent } = open();
  answer();
  type('  Chín giờ ');
  send();
  // The first press has emptied the field, so this one must not add a call.
  send();
  // The question leaves the bar at once, before the timers let the answer go.
  expect(screen.queryByText('Mấy giờ?')).toBeNull();
  type('Ở ga nhé');
  send();
  act(() => jest.runAllTimers());
  expect(sent.mock.calls).toEqual([
    ['Chín giờ', QUESTION],
    ['Ở ga nhé', undefined],
  ]);
});

test('text and chosen question come back, unseen by others; the next user of the phone finds nothing', () => {
  const { store, answer } = open();
  answer();
  type('Hỏi @[Bình](userId:3) đã');
  screen.unmount();

  const { onTyping, onSendTextMessage } = open(store);
  expect(screen.getByText('Bình')).toBeTruthy();
  expect(screen.getByText('Mấy giờ?')).toBeTruthy();
  // Putting a kept draft back must not tell the others that somebody is typing.
  expect(onTyping).not.toHaveBeenCalled();
  send();
  act(() => jest.runAllTimers());
  // The screen shows 'Bình', but what is sent keeps the full mention markup.
  expect(onSendTextMessage.mock.calls).toEqual([['Hỏi @[Bình](userId:3) đã', QUESTION]]);
  type('Bí mật');
  // Logging out comes before the unmount, so the bar must not write its text back into the store
  // as it goes.
  act(() => void store.dispatch(ProfileActions.logout()));
  screen.unmount();
  open(store);
  expect(screen.queryByText(/Bí mật|Mấy giờ/)).toBeNull();
});

test('the same conversation, open once more below, does not write its older text over the newer', () => {
  const below = open();
  const above = open(below.store);
  // The screen object follows the latest render, so this types in the upper bar; the lower one
  // still has the empty text it opened with and is closed last.
  type('Sáng mai');
  above.close();
  below.close();
  expect(MessageSelectors.selectInputBackup('a')(below.store.getState()).text).toBe('Sáng mai');
});

test('a question that is taken back is neither shown nor quoted', () => {
  const { store, answer, onSendTextMessage: sent } = open();
  answer();
  type('Chín giờ');
  const targetMessage = { ...QUESTION, messageType: 'DELETED_MESSAGE' } as MessageRecord;
  act(() => void store.dispatch(MessageActions.updateOrSaveMessage({ targetMessage })));
  expect(screen.queryByText('Mấy giờ?')).toBeNull();
  // No timers are run: with the question gone, the text goes out at once.
  send();
  expect(sent.mock.calls).toEqual([['Chín giờ', undefined]]);
});

test('the height of the keyboard is noted for panels that take its place', () => {
  const onShow = jest.spyOn(keyboard, 'onShow');
  open();
  expect(getMessageKeyboardHeight()).toBeUndefined();
  // Calls the listeners that the bar registered, as a keyboard 291 high would.
  act(() => onShow.mock.calls.forEach(([listener]) => listener(291)));
  expect(getMessageKeyboardHeight()).toBe(291);
  onShow.mockRestore();
});

test('a letter draws the text field alone', () => {
  open();
  type('X');
  // Counted after the first letter, so only the changes below are measured; 'Xin @' also begins a
  // mention.
  const draws = jest.mocked(usePanelRoom).mock.calls.length;
  for (const text of ['Xi', 'Xin', 'Xin @', 'Xin']) type(text);
  expect(usePanelRoom).toHaveBeenCalledTimes(draws);
});
