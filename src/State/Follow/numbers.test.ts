import { isEqual } from '@/Utils/isEqual';

import { ProfileActions, ProfileSelectors } from '../Profile';
import { inWorld, type Phone } from '../testWorld';
import { until } from '../until';
import { FollowActions as A } from '.';

const [LINH, MINH] = [1, 2];
const PAIR = { userId: LINH, followingId: MINH };

const numbers = (phone: Phone) =>
  [LINH, MINH].map((id) => {
    const { totalFollower, totalFollowing } = phone.read(ProfileSelectors.selectUserById(id)) ?? {};
    return [totalFollower, totalFollowing];
  });
const readBoth = async (phone: Phone) => {
  for (const id of [LINH, MINH]) await phone.ask(ProfileActions.getProfileRequest({ id }));
  return numbers(phone);
};

test.each([
  ['unFollowUser', LINH, MINH, 'ACCEPTED'],
  ['rejectFollower', MINH, LINH, 'ACCEPTED'],
  ['rejectFollower', MINH, LINH, 'REQUESTED'],
  ['acceptFollowUser', MINH, LINH, 'REQUESTED'],
] as const)(
  '%s: the numbers of both are those of the service, whatever was read meanwhile',
  async (name, userId, followingId, followStatus) => {
    await inWorld(async ({ world }, open) => {
      for (const row of world.follows.where(
        (one) => one.userId === userId && one.followingId === followingId,
      ))
        world.follows.delete(row.id);
      world.follows.add({ userId, followingId, followStatus, createdAt: new Date().toISOString() });
      const phone = await open(LINH);
      await readBoth(phone);
      await phone.ask(A.getFollowerRequestRequest({}));

      // The own profile is read while the change is on its way.
      const field = name === 'acceptFollowUser' ? 'acceptFollow' : name;
      world.obstruct(field, { delay: 300 });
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
    expect(statuses.length).toBeGreaterThan(0);
    expect(statuses).not.toContain('REQUESTED');
  }),
);
