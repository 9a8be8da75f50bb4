/*
 * Renders the menu with a test store, shared values of its own and fake timers, then checks what a
 * choice does and when. The fade takes 100 ms, so a wait of 300 is well past its end. The mocked
 * `dispatch` takes the place of the navigation, where one call means that the screen was removed
 * once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { Provider } from 'react-redux';

import { MESSAGE_TYPE } from '@/Config/messages';
import { setLocale } from '@/Locales';
import { MessageActions, type MessageRecord } from '@/State/Message';
import { startStore } from '@/State/testStore';

import { MessageReaction } from './MessageReaction';
import type { MessageReactionParams } from './types';

const message = { id: 'm', userId: 5, messageType: MESSAGE_TYPE.SIMPLE } as MessageRecord;

/**
 * Opens the menu fully visible, over a message at 300, with `isJustReleased` answering false so
 * that a press counts at once. `given` is spread last and replaces what it names.
 */
const open = (given: Partial<MessageReactionParams> = {}) => {
  const dispatch = jest.fn();
  const sharedVisible = makeMutable(1);
  const params: MessageReactionParams = {
    message,
    sharedVisible,
    renderContent: () => null,
    contentPosition: { x: 0, width: 100, height: 40, sharedSelectedContentY: makeMutable(300) },
    measureAgain: jest.fn(),
    isJustReleased: () => false,
    ...given,
  };
  const store = startStore({});
  render(
    <Provider store={store}>
      <MessageReaction navigation={{ dispatch }} route={{ key: 'menu', name: 'MESSAGE_REACTION', params }} />
    </Provider>,
  );
  return { dispatch, sharedVisible, store };
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Inside `act`, so that what the timers set off has reached the tree before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

// The locale is fixed because the buttons are found by their English labels.
beforeEach(() => {
  jest.useFakeTimers();
  setLocale('en');
});
afterEach(() => jest.useRealTimers());

test('a reaction is given, and taken back by a press on the given one, once the menu has gone', () => {
  // LOVE is already given in both rounds: Wow replaces it, and Love takes it back, which arrives
  // as undefined.
  for (const [name, kind] of [
    ['Wow', 'WOW'],
    ['Love', undefined],
  ] as const) {
    const onSelectReaction = jest.fn();
    const { dispatch } = open({ onSelectReaction, reactedEmoticonId: 'LOVE' });
    press(name);
    expect(onSelectReaction).not.toHaveBeenCalled();
    wait(300);
    expect(onSelectReaction.mock.calls).toEqual([[kind]]);
    expect(dispatch).toHaveBeenCalledTimes(1);
    screen.unmount();
  }
});

test('of two quick choices the second one counts', () => {
  const [onSelectReplyMessage, onCopy] = [jest.fn(), jest.fn()];
  open({ onSelectReplyMessage, onCopy });
  press('Reply');
  // Half of the fade: the menu is still there, so Copy can take over from Reply.
  wait(50);
  press('Copy');
  wait(300);
  expect([onSelectReplyMessage.mock.calls.length, onCopy.mock.calls.length]).toEqual([0, 1]);
});

test('taken away by something else, it gives the message back and does nothing', () => {
  const onCopy = jest.fn();
  const { sharedVisible } = open({ onCopy });
  press('Copy');
  // Unmounted in the middle of the fade. The cleanup sets the visibility to 0 and drops the
  // choice, so the wait below has nothing left to run.
  screen.unmount();
  expect(sharedVisible.get()).toBe(0);
  wait(300);
  expect(onCopy).not.toHaveBeenCalled();
});

test('it goes when the sender takes the message back', () => {
  const { dispatch, store } = open();
  // The same id with the deleted type. Nothing is pressed and no time passes: the removal follows
  // from the store alone, without a fade.
  const targetMessage = { ...message, conversationCode: 'c', messageType: MESSAGE_TYPE.DELETED };
  act(() => void store.dispatch(MessageActions.updateOrSaveMessage({ targetMessage })));
  expect(dispatch).toHaveBeenCalledTimes(1);
});

test("nobody is offered to delete another one's message", () => {
  // The callback is there, so only the comparison of the message's `userId` with the current user
  // can hide the button.
  open({ onDeleteMessage: jest.fn() });
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});
