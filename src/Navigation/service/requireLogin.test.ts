/*
 * Runs the login gate with both token sources mocked, so that each case decides who counts as
 * signed in, and with a fake modal in the shared ref. The table covers passing or being asked; the
 * second test covers the wish that the module keeps between calls, so there the order of calls
 * matters.
 */
import { getTokenFromAsyncStore } from '@/Utils/storedState';
import { getUserToken } from '@/Utils/tokens';

import { requireLoginModalRef, RequireLoginService } from './requireLogin';

jest.mock('@/Utils/storedState', () => ({ getTokenFromAsyncStore: jest.fn() }));
jest.mock('@/Utils/tokens', () => ({ getUserToken: jest.fn() }));

test.each([
  ['a guest is asked to sign in', '', undefined, false],
  ['who has just signed in goes on before the device knows the token', 'new', undefined, true],
  ['the token on the device counts before the store is there', undefined, 'kept', true],
])('%s', async (_name, inMemory, onDevice, isAllowed) => {
  jest.mocked(getUserToken).mockReturnValue(inMemory);
  jest.mocked(getTokenFromAsyncStore).mockResolvedValue(onDevice);
  const [action, showModal] = [jest.fn(), jest.fn()];
  requireLoginModalRef.current = { showModal, hideModal: jest.fn(), setModalVisible: jest.fn() };

  const handled = RequireLoginService.handle(action)('given');
  // Even a token in memory is looked up behind an await, so the action cannot have run yet when
  // the handler returns.
  expect(action).not.toHaveBeenCalled();
  await handled;
  expect(action.mock.calls).toEqual(isAllowed ? [['given']] : []);
  expect(showModal).toHaveBeenCalledTimes(isAllowed ? 0 : 1);
});

test('a guest gets to the last screen they wanted once they have signed in; what they pressed there is not done', async () => {
  jest.mocked(getUserToken).mockReturnValue('');
  jest.mocked(getTokenFromAsyncStore).mockResolvedValue(undefined);
  const [plans, messages, save] = [jest.fn(), jest.fn(), jest.fn()];
  await RequireLoginService.lead<void>(plans)();
  await RequireLoginService.lead<void>(messages)();
  RequireLoginService.goOn();
  RequireLoginService.goOn();
  // Each request to sign in drops the wish before it: `messages` replaces `plans`, the first
  // `goOn` takes it, the second finds none.
  expect([plans, messages].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);

  await RequireLoginService.lead<void>(plans)();
  // `handle` clears the wish for `plans` too but leaves none of its own, so `goOn` has nothing to
  // run.
  await RequireLoginService.handle<void>(save)();
  RequireLoginService.goOn();
  expect([plans, save].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
});
