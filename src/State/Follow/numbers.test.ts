/*
 * Plays follow changes against a simulated service and checks the figures that a phone shows. A
 * test sets the starting relation in `world`, lets `obstruct` delay or refuse a call, and makes
 * the change on one phone. It then opens the same user's phone anew and takes what that one reads
 * as the truth to compare with. The comparison waits with `until`, because the profiles are asked
 * for again after a change has ended. The last two tests look at received requests instead of
 * these figures.
 */
import { FOLLOW_STATUS } from '@/Config/follow';
import { isEqual } from '@/Utils/isEqual';

import { ProfileActions, ProfileSelectors } from '../Profile';
import { inWorld, type Phone } from '../testWorld';
import { until } from '../until';
import { FollowActions as A, FollowSelectors } from '.';

const [LINH, MINH, AN] = [1, 2, 3];
const PAIR = { userId: LINH, followingId: MINH };

type World = Parameters<Parameters<typeof inWorld>[0]>[0]['world'];
/**
 * Rows of this pair are deleted first, so one relation remains whatever the world began with. The
 * direction counts: a row in which `followingId` follows `userId` is left alone.
 */
const relate = (
  world: World,
  userId: number,
  followingId: number,
  followStatus: 'ACCEPTED' | 'REQUESTED',
) => {
  for (const { id } of world.follows.where((row) => row.userId === userId && row.followingId === followingId))
    world.follows.delete(id);
  world.follows.add({ userId, followingId, followStatus, createdAt: new Date().toISOString() });
};

/**
 * Gives a triple for Linh and one for Minh, in that order. A user who is not loaded yields three
 * undefined values instead of an error.
 */
const numbers = (phone: Phone) =>
  [LINH, MINH].map((id) => {
    const user = phone.read(ProfileSelectors.selectUserById(id));
    return [user?.totalFollower, user?.totalFollowing, user?.followStatusOfMe];
  });
const readBoth = async (phone: Phone) => {
  for (const id of [LINH, MINH]) await phone.ask(ProfileActions.getProfileRequest({ id }));
  return numbers(phone);
};

// The two ids in a row say who follows whom in the world. The action gets `PAIR` in every case, so
// for `rejectFollower` the stored row runs from Minh to Linh while the payload names Linh as
// `userId`.
test.each([
  ['unFollowUser', LINH, MINH, 'ACCEPTED'],
  ['rejectFollower', MINH, LINH, 'ACCEPTED'],
  ['rejectFollower', MINH, LINH, 'REQUESTED'],
  ['acceptFollowUser', MINH, LINH, 'REQUESTED'],
] as const)(
  '%s: the numbers of both are those of the service, whatever was read meanwhile',
  async (name, userId, followingId, followStatus) => {
    await inWorld(async ({ world }, open) => {
      relate(world, userId, followingId, followStatus);
      const phone = await open(LINH);
      await readBoth(phone);
      await phone.ask(A.getFollowerRequestRequest({}));

      // The own profile is read while the change is on its way.
      const field = name === 'acceptFollowUser' ? 'acceptFollow' : name;
      world.obstruct(field, { delay: 300 });
      // Not awaited here: the profile read below has to start while this change is still held
      // back.
      const changed = phone.ask(A[name]({ ...PAIR, followStatus }));
      await phone.ask(ProfileActions.getProfileRequest({ id: LINH }));
      await changed;
      const fresh = await readBoth(await open(LINH));
      await until(() => isEqual(numbers(phone), fresh));
      expect(numbers(phone)).toEqual(fresh);
    })();
  },
);

test(
  'a change whose answer is lost is shown as the service has taken it',
  inWorld(async ({ world }, open) => {
    relate(world, LINH, MINH, 'ACCEPTED');
    const phone = await open(LINH);
    await readBoth(phone);
    // The removal itself goes through and its answer becomes an error, so the phone sees a failure
    // although the relation is gone.
    world.obstruct('ANSWER unFollowUser', { refuse: 'INTERNAL_SERVER_ERROR' });
    await phone.ask(A.unFollowUser({ ...PAIR, followStatus: FOLLOW_STATUS.ACCEPTED })).catch(() => undefined);
    const fresh = await readBoth(await open(LINH));
    await until(() => isEqual(numbers(phone), fresh));
    expect(numbers(phone)).toEqual(fresh);
  }),
);

test(
  'a refused removal does not count what another one has changed meanwhile',
  inWorld(async ({ world }, open) => {
    for (const id of [MINH, AN]) relate(world, id, LINH, 'ACCEPTED');
    const phone = await open(LINH);
    await readBoth(phone);
    world.obstruct('rejectFollower', { refuse: 'INTERNAL_SERVER_ERROR', delay: 300 });
    const refused = phone.ask(A.rejectFollower(PAIR)).catch(() => undefined);
    // The second rejection waits until the obstacle is taken, so that the refusal falls on Minh's
    // and not on An's.
    await until(() => !world.obstacles.isWaiting('rejectFollower'));
    await phone.ask(A.rejectFollower({ userId: LINH, followingId: AN }));
    await refused;
    // Minh still follows and An does not, so the total is one lower than at the start. Putting
    // back a total remembered before the refused call would wrongly count An again.
    const fresh = await readBoth(await open(LINH));
    await until(() => isEqual(numbers(phone), fresh));
    expect(numbers(phone)).toEqual(fresh);
  }),
);

test(
  'a request that two screens have accepted counts once',
  inWorld(async ({ world }, open) => {
    // Linh does not follow her: the request stays, to offer that.
    relate(world, AN, LINH, 'REQUESTED');
    const phone = await open(LINH);
    await phone.ask(A.getFollowerRequestRequest({}));
    const waiting = phone.read(FollowSelectors.selectTotalFollowerRequest);
    const accept = () => phone.ask(A.acceptFollowUser({ userId: LINH, followingId: AN }));
    // Both calls start before either is answered. With 3 requests waiting the count must end at 2,
    // not at 1.
    await Promise.all([accept(), accept()]);
    expect(phone.read(FollowSelectors.selectTotalFollowerRequest)).toBe(waiting - 1);
  }),
);

test(
  'a request that came says nothing of whether the user follows the one who asks',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    await phone.ask(A.getFollowerRequestRequest({}));
    const asking = world.follows.where(
      ({ followingId, followStatus }) => followingId === LINH && followStatus === 'REQUESTED',
    );
    const statuses = asking.map(
      ({ userId }) => phone.read(ProfileSelectors.selectUserById(userId))?.followStatusOfMe,
    );
    // With no request in the world the next check would pass on an empty list and prove nothing.
    expect(statuses.length).toBeGreaterThan(0);
    expect(statuses).not.toContain('REQUESTED');
  }),
);
