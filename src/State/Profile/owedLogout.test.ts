import { StartupActions } from '../Startup';
import { inWorld, type Phone } from '../testWorld';
import { until } from '../until';
import { ProfileActions } from '.';

const mockStored = new Map<string, string>();
jest.mock('@/Device/storage', () => ({
  storage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, text: string) => void mockStored.set(key, text),
    removeItem: async (key: string) => void mockStored.delete(key),
  },
}));
const mockTurnOff = jest.fn(async () => undefined);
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
    mockStored.clear();
    const phone = await open();
    const users = () => [...world.sessions.values()].map(({ userId }) => userId);
    await phone.signIn(LINH);
    world.obstruct('POST /auth/logout', { drop: true });
    mockTurnOff.mockClear();
    phone.dispatch(ProfileActions.logout());
    await until(() => mockTurnOff.mock.calls.length > 0);
    await phone.leave();
    expect(users()).toEqual([1]);

    mockTurnOff.mockClear();
    await happen(phone, open);
    expect(users()).toEqual(left);
    expect(mockTurnOff).toHaveBeenCalled();
  })(),
);
