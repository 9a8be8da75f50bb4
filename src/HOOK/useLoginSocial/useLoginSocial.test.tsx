/*
 * Runs the Google and Apple handlers of `useLoginSocial` against mocked device, network,
 * navigation and REST modules, and checks what comes out: dispatched actions, banners, navigation
 * and the lock callback. `signInWith` is the common path for Google: it fixes the provider's
 * result and the server's answer, renders the hook, runs the handler and checks that loading has
 * ended. The mocks and the hand-made store are shared by the tests, so their calls are cleared
 * before each one.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { network } from '@/Device/network';
import { signIn } from '@/Device/signIn';
import type { AppleResult, GoogleResult } from '@/Device/signIn/types';
import { navigate } from '@/Navigation/service';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { ProfileActions } from '@/State/Profile';
import { setAppFlashHost } from '@/Utils/flashMessage';
import { LineFailure } from '@/Utils/lineFailure';

import { useLoginSocial } from '.';

// Jest lifts these mocks above the imports, so the hook is already loaded with the fakes.
jest.mock('@/Device/signIn', () => ({
  signIn: { google: jest.fn(), googleRevoke: jest.fn(), apple: jest.fn() },
}));
jest.mock('@/Device/notifications', () => ({ notifications: { getToken: async () => 'push' } }));
// The listener is not called here, so the hook hears nothing about the network unless a test
// reports it. The inner function takes the place of the one that ends the subscription.
jest.mock('@/Device/network', () => ({ network: { onChange: jest.fn(() => () => undefined) } }));
jest.mock('@/Device/analytics', () => ({ analytics: { logEvent: jest.fn() } }));
/**
 * The prefix `mock` is needed: Jest lets a lifted factory use outer variables only when they are
 * named so.
 */
const mockIsStillHere = jest.fn(() => true);
jest.mock('@/Navigation/service', () => ({
  navigate: jest.fn(),
  // The constant is read when `noteScreen` is called, not when the factory runs; by then it has
  // its value.
  noteScreen: () => mockIsStillHere,
  ROUTE_NAME: { LOGIN: 'LOGIN' },
}));
jest.mock('@/Services/rest/authentication', () => ({ AuthServiceApi: { loginGoogle: jest.fn() } }));

const user = { id: 'g', email: 'an@tavuro.test', name: 'An', photo: '' };
const dispatch = jest.fn();
const showBanner = jest.fn();
const onShowPermanentLockModal = jest.fn();

/**
 * Just what `Provider` needs. No reducer runs, so the tests look at the actions given to
 * `dispatch` and not at a changed state.
 */
const store = {
  getState: () => ({ language: { language: 'en' }, profile: { appleAccountInfo: null } }),
  subscribe: () => () => undefined,
  dispatch,
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store as never}>{children}</Provider>
);

/**
 * Leave out `answer` where the log-in is to end before the service is asked.
 */
const signInWith = async (provider: GoogleResult, answer?: object) => {
  jest.mocked(signIn.google).mockResolvedValue(provider);
  jest.mocked(AuthServiceApi.loginGoogle).mockResolvedValue(answer as never);
  const { result } = renderHook(() => useLoginSocial({ onShowPermanentLockModal }), { wrapper });
  await act(() => result.current.loginSocialHandlers.ON_LOGIN_GOOGLE());
  // Checked on each path through here, so a refusal or a cancelled dialog must end the loading as
  // well.
  expect(result.current.loginSocialLoading).toBe(false);
};
/**
 * A refusal carries its details as JSON inside the message text: `{ isPermanentDelete: true }`
 * becomes `'{"isPermanentDelete":true}'`, while a plain code stays as it is.
 */
const refusal = (message: string | object) => ({
  ok: false,
  data: { error: { message: typeof message === 'string' ? message : JSON.stringify(message) } },
});

beforeEach(() => {
  // Clears the calls but keeps the implementations, so `mockIsStillHere` goes on returning true.
  jest.clearAllMocks();
  setAppFlashHost(showBanner);
});

const currentUser = { id: 7, username: 'an' };
const data = { accessToken: 'a', refreshToken: 'r', currentUser, isSetPassword: true };

test('who has gone back meanwhile is not signed in', async () => {
  mockIsStillHere.mockReturnValueOnce(false);
  await signInWith({ status: 'ok', user, idToken: 'token' }, { ok: true, data });
  // Other actions may be dispatched on the way; only the log-in must be missing.
  expect(dispatch.mock.calls.map(([{ type }]) => type)).not.toContain(ProfileActions.login.type);
});

test('a success hands the session to the store', async () => {
  await signInWith({ status: 'ok', user, idToken: 'token' }, { ok: true, data });
  expect(dispatch).toHaveBeenLastCalledWith(
    ProfileActions.login({
      token: 'a',
      refreshToken: 'r',
      currentUser,
      isSetPassword: true,
      saveLastUserEmail: '',
    }),
  );
});

test('a blocked account leads to the log-in screen with the reason', async () => {
  const answer = refusal({
    errorMessage: 'ACCOUNT_HAS_BEEN_BLOCKED',
    blockMessage: 'Spam',
    blockedKey: 'SCAM',
  });
  await signInWith({ status: 'ok', user, idToken: 'token' }, answer);
  expect(dispatch).toHaveBeenLastCalledWith(
    ProfileActions.setBlockInfo({ isBlocked: true, blockMessage: 'Spam', blockKey: 'SCAM' }),
  );
  expect(navigate).toHaveBeenCalledWith('LOGIN');
});

test('an account that is gone for good opens the notice of the screen', async () => {
  await signInWith({ status: 'ok', user, idToken: 'token' }, refusal({ isPermanentDelete: true }));
  expect(onShowPermanentLockModal).toHaveBeenCalledTimes(1);
});

// The last column is the only banner expected, or undefined where there must be none.
test.each<[string, GoogleResult['status'], object | undefined, string | undefined]>([
  ['no answer', 'ok', { ok: false, failure: new LineFailure() }, "Can't connect to the network"],
  ['a known code', 'ok', refusal('INVALID_EMAIL'), 'Email is invalid!'],
  ['an account without a name', 'ok', refusal('INVALID_NAME'), undefined],
  ['a cancelled dialog', 'cancelled', undefined, undefined],
  ['a dialog that is open already', 'inProgress', undefined, 'Login processing...'],
])('the message after %s', async (_case, status, answer, message) => {
  const provider = (status === 'ok' ? { status, user, idToken: 'token' } : { status }) as GoogleResult;
  await signInWith(provider, answer);
  // The whole list is compared, so a second banner would fail the test too.
  expect(showBanner.mock.calls.map(([banner]) => banner.message)).toEqual(message ? [message] : []);
});

test('without a network nobody is asked, and the user reads why', async () => {
  // Reports the lost line during the subscription itself, before the handler runs.
  jest.mocked(network.onChange).mockImplementationOnce((changed) => {
    changed({ isInternetReachable: false } as never);
    return () => undefined;
  });
  await signInWith({ status: 'ok', user, idToken: 'token' });
  // The provider would have answered `ok`, so this shows that the network is checked before the
  // dialog opens.
  expect(signIn.google).not.toHaveBeenCalled();
  expect(showBanner.mock.calls.map(([banner]) => banner.message)).toEqual(["Can't connect to the network"]);
});

test.each<[AppleResult['status'], string[]]>([
  ['failed', ['Something went wrong. Please try again.']],
  ['cancelled', []],
])('the message after an Apple dialog that has %s', async (status, messages) => {
  jest.mocked(signIn.apple).mockResolvedValue({ status } as AppleResult);
  // Without options here: the lock callback is not required.
  const { result } = renderHook(() => useLoginSocial(), { wrapper });
  await act(() => result.current.loginSocialHandlers.ON_LOGIN_APPLE());
  expect(showBanner.mock.calls.map(([banner]) => banner.message)).toEqual(messages);
});
