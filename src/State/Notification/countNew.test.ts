/*
 * Checks the number of new notices on a simulated phone and server, where counting, opening the
 * list and incoming notices can overlap. `add` creates a notice on the server, `read` asks for a
 * fresh count and waits for it, and `readLate` returns while the answer is still under way, so
 * that a test can change something in between.
 */
import { inWorld, type Phone } from '../testWorld';
import { until } from '../until';
import { NotificationActions as A, NotificationSelectors as S } from '.';

const LINH = 1;
type World = Parameters<Parameters<typeof inWorld>[0]>[0]['world'];

const add = (world: World) =>
  world.notifications.add({
    userId: LINH,
    creatorId: 2,
    notificationType: 'FOLLOW_USER',
    status: 'NEW',
    createdAt: new Date().toISOString(),
  });
const count = (phone: Phone) => phone.read(S.selectCountNew);
const read = async (phone: Phone) => {
  phone.dispatch(A.getCountNewNotificationRequest());
  await until(() => !phone.read(S.selectIsCounting));
  return count(phone);
};
/** Counts now, and tells it when told to go on: until then the answer is on its way. */
const readLate = async (world: World, phone: Phone) => {
  world.obstruct('ANSWER getCountUnRead', { delay: 300 });
  phone.dispatch(A.getCountNewNotificationRequest());
  await until(() => !world.obstacles.isWaiting('ANSWER getCountUnRead'));
};

test(
  'a number that was counted before does not come back, whether the list was opened or a notice came',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    add(world);
    // The server has counted one notice, but its answer is held back while the list is opened.
    // When it arrives, that 1 is out of date and must not replace the 0.
    await readLate(world, phone);
    await phone.ask(A.getNotificationRequest({}));
    await until(() => !phone.read(S.selectIsCounting));
    expect(count(phone)).toBe(0);

    await readLate(world, phone);
    add(world);
    // Plays the part of a push that brings its own number while an older count is still on its
    // way.
    phone.dispatch(A.setCountNew(1));
    await until(() => !phone.read(S.selectIsCounting));
    expect(count(phone)).toBe(1);
  }),
);

test(
  'what came while the list was open stays new until it is read or deleted, also when older pages follow',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    await phone.ask(A.getNotificationRequest({}));
    const [first, second, third] = [add(world), add(world), add(world)];
    expect(await read(phone)).toBe(3);
    // An offset above 0 asks for older notices and does not count as opening the list, so the 3
    // stays.
    await phone.ask(A.getNotificationRequest({ offset: 20 }));
    expect(count(phone)).toBe(3);
    phone.dispatch(A.setReadNotificationRequest(first.id));
    await until(() => count(phone) === 2);
    await phone.ask(A.deleteNotificationByIdRequest({ id: second.id }));
    await until(() => count(phone) === 1);
    await phone.ask(A.readAllNotificationRequest({}));
    await until(() => count(phone) === 0);
    // `third` is the server's own record, so this shows that reading all reached the server and
    // not just the phone's store.
    expect(third.status).toBe('BEFORE');
  }),
);

test(
  'a list that could not be opened has shown nothing: the number stays',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    add(world);
    const known = await read(phone);
    // With a known number of 0 the last check would pass even if the count had been cleared.
    expect(known).toBeGreaterThan(0);
    world.obstruct('getNotifications', { drop: true, times: 9 });
    // `ask` rejects when the request fails; the failure is wanted here, so it is swallowed.
    await phone.ask(A.getNotificationRequest({})).catch(() => undefined);
    expect(count(phone)).toBe(known);
  }),
);
