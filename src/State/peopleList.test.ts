import { FriendActions, FriendSelectors } from './Friend';
import { ProfileActions } from './Profile';
import { RelatedUserActions, RelatedUsersSelectors } from './RelatedUser';
import { inWorld, type Phone } from './testWorld';

type Search = { q?: string; offset?: number };
const lists = {
  friends: {
    root: 'findFriendByUserId',
    request: (search: Search) => FriendActions.getFriendListRequest(search),
    list: FriendSelectors.selectFriendList,
    total: FriendSelectors.selectFriendTotal,
    totalOfAll: FriendSelectors.selectFriendTotalOfCurrentUser,
    loading: FriendSelectors.selectFriendListLoading,
  },
  'people to write to': {
    root: 'GET /messages/user/suggestions',
    request: (search: Search) => RelatedUserActions.getRelatedUsersRequest(search),
    list: RelatedUsersSelectors.selectRelatedUsers,
    total: RelatedUsersSelectors.selectRelatedUserTotal,
    totalOfAll: RelatedUsersSelectors.selectRelatedUserTotalOfCurrentUser,
    loading: RelatedUsersSelectors.selectRelatedUsersRefreshing,
  },
};

test.each(Object.entries(lists))(
  '%s: pages, searches, and the first page at once when the field is empty',
  (_, its) =>
    inWorld(async ({ world }, open) => {
      const phone: Phone = await open(1);
      const ask = (search: Search) => phone.ask(its.request(search));
      const getNames = () => phone.read(its.list).map(({ name }) => name);

      await ask({ q: '' });
      const first = getNames();
      expect(first).toHaveLength(20);
      await ask({ q: '', offset: 20 });
      const all = phone.read(its.total);
      expect(new Set(getNames()).size).toBe(Math.min(all, 40));

      world.obstruct(its.root, { delay: 300 });
      await Promise.all([ask({ q: 'a' }), ask({ q: 'duc minh' })]);
      expect(getNames()).toEqual(['Nguyễn Đức Minh']);
      expect([phone.read(its.total), phone.read(its.totalOfAll)]).toEqual([1, all]);

      world.obstruct(its.root, { refuse: 'OUT_OF_ORDER' });
      const refused = ask({ q: ' ' });
      expect(getNames()).toEqual(first);
      expect(phone.read(its.loading)).toBe(true);
      await expect(refused).rejects.toThrow('OUT_OF_ORDER');
      expect(phone.read(its.loading)).toBe(false);

      phone.dispatch(ProfileActions.logout());
      expect([getNames(), phone.read(its.totalOfAll)]).toEqual([[], 0]);
    })(),
);
