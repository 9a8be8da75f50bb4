/*
 * Checks that a log-out whose request was dropped still ends the session at the service and turns
 * notifications off later. Each row gives a way of coming back and the ids of the users whose
 * sessions should remain.
 */
import { StartupActions } from '../Startup';
import { inWorld, type Phone } from '../testWorld';
import { until } from '../until';
import { ProfileActions } from '.';

const mockTurnOff = jest.fn(async () => undefined);
// Jest lifts this call above the imports, so turnOff goes through an arrow function that reads
// mockTurnOff only when it is called.
jest.mock('@/Device/notifications', () => ({
  notifications: {
    getToken: async () => 'phone',
    turnOff: () => mockTurnOff(),
    cancelAll: async () => undefined,
  },
}));

const LINH = { email: 'linh@tavuro.test', password: 'tavuro123' };
const MINH = { email: 'minh@tavuro.test', password: 'tavuro123' };

type Open = () => Promise<Phone>;
const comeBack = (phone: Phone) => phone.ask(StartupActions.startup());

test.each([
  ['the line is back', (phone: Phone) => comeBack(phone), []],
  ['a restart', async (_: Phone, open: Open) => comeBack(await open()), []],
  [
    'somebody else signs in, whose session stays',
    async (phone: Phone) => {
      await phone.signIn(MINH);
      await comeBack(phone);
    },
    [2],
  ],
])('a log-out without a line reaches the services after all: %s', (_name, happen, left) =>
  inWorld(async ({ world }, open) => {
    // Both phones are opened on this one map, so the restarted one finds what the first has
    // stored.
    const stored = new Map<string, string>();
    const phone = await open(undefined, stored);
    const users = () => [...world.sessions.values()].map(({ userId }) => userId);
    await phone.signIn(LINH);
    world.obstruct('POST /auth/logout', { drop: true });
    mockTurnOff.mockClear();
    phone.dispatch(ProfileActions.logout());
    await until(() => mockTurnOff.mock.calls.length > 0);
    await phone.leave();
    expect(users()).toEqual([1]);

    // Cleared once more, so that the last expectation counts only calls made after the return.
    mockTurnOff.mockClear();
    await happen(phone, () => open(undefined, stored));
    expect(users()).toEqual(left);
    expect(mockTurnOff).toHaveBeenCalled();
  })(),
);
