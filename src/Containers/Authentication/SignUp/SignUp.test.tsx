/*
 * Runs the sign-up hook against a mocked service and counts how often it navigates. Each case
 * lists the replies in order, the name for each submit and the expected count. Email and password
 * stay the same, so only the name tells one set of values from another.
 */
import { act, renderHook } from '@testing-library/react-native';

import { navigate } from '@/Navigation/service';
import { AuthServiceApi } from '@/Services/rest/authentication';
import { setAppFlashHost } from '@/Utils/flashMessage';
import { LineFailure } from '@/Utils/lineFailure';

import type { Props } from '.';
import { useSignUpLogic } from './SignUp.logic';

jest.mock('.', () => ({}));
jest.mock('@/Device/analytics', () => ({ analytics: { logEvent: jest.fn() } }));
jest.mock('@/Navigation/service', () => ({
  navigate: jest.fn(),
  // The user counts as still on the screen, so answers are free to navigate.
  noteScreen: () => () => true,
  ROUTE_NAME: { VERIFY_CODE: 'VERIFY_CODE' },
}));
jest.mock('@/Services/rest/authentication', () => ({ AuthServiceApi: { register: jest.fn() } }));
setAppFlashHost(() => undefined);

const done = { ok: true, status: 200, data: { id: 7 } } as const;
/**
 * Has no `status`, which is how the hook recognises a lost answer.
 */
const lost = { ok: false, failure: new LineFailure() } as const;
const refuse = (message: string) => ({ ok: false, status: 400, data: { error: { message } } }) as const;
const taken = refuse('EMAIL_NEED_VERIFY');
const verified = refuse('DUPLICATE_EMAIL');

// In the third case "An" opens the code screen once. "Ân" is then refused, lost and refused again;
// as "An" is already registered, the lost try is not remembered and the count stays 1.
test.each([
  ['who steps back from the code comes to it again', [done, taken], ['An', 'An'], 2],
  ['but not to one that was found right meanwhile', [done, verified], ['An', 'An'], 1],
  [
    'other values would not replace the registered ones',
    [done, taken, lost, taken],
    ['An', 'Ân', 'Ân', 'Ân'],
    1,
  ],
  ['an answer was lost on its way', [lost, taken], ['An', 'An'], 1],
  ['somebody else has taken the address', [taken, taken], ['An', 'An'], 0],
])('%s', async (_case, replies, names, codePages) => {
  // Clears the counts and queued replies of the case before. `noteScreen` is a plain function, so
  // it survives the reset.
  jest.resetAllMocks();
  const register = jest.mocked(AuthServiceApi.register);
  for (const reply of replies) register.mockResolvedValueOnce(reply);
  const { result } = renderHook(() => useSignUpLogic({ language: 'en' } as Props));
  const { form } = result.current;
  for (const name of names) {
    // A separate `act` applies the new values before the submit reads them.
    act(() => form.setValues({ name, email: 'an@example.com', password: 'matkhau1' }));
    await act(() => form.submit());
  }
  expect(register).toHaveBeenCalledTimes(replies.length);
  expect(navigate).toHaveBeenCalledTimes(codePages);
});
