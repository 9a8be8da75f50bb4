import type { Notifications } from './types';

const mockStored = new Map<string, string>();
jest.mock('../storage', () => ({
  storage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, text: string) => void mockStored.set(key, text),
  },
}));
let mockPress: object | null = null;
let mockTell: (press: object | null) => void;
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: () => mockPress,
  addNotificationResponseReceivedListener: (listener: typeof mockTell) => {
    mockTell = listener;
    return { remove: () => undefined };
  },
}));

const press = (identifier: string, date: number) => ({
  notification: { date, request: { identifier, content: {}, trigger: null } },
});

/** The presses that the app hears of when its scripts start anew. */
const start = async () => {
  const opened: string[] = [];
  let notifications!: Notifications;
  jest.isolateModules(() => ({ notifications } = require('.') as { notifications: Notifications }));
  notifications.onOpened(({ id }) => opened.push(id));
  // The system tells of the same press in both ways.
  mockTell(mockPress);
  const first = await notifications.initial();
  await new Promise(setImmediate);
  return [...opened, ...(first ? [first.id] : [])];
};

test('the press that has started the app counts once, also when the system starts the app anew', async () => {
  mockPress = press('a', 1);
  expect(await start()).toEqual(['a']);
  expect(await start()).toEqual([]);
  mockPress = press('a', 2);
  expect(await start()).toEqual(['a']);
});
