import { BookmarkActions } from './Bookmark';
import { CommunityActions } from './Community';
import { FollowActions } from './Follow';
import { HomeActions, HomeSelectors } from './Home';
import { PostActions } from './Post';
import { ProfileActions } from './Profile';
import { reducers, type RootState } from './reducers';
import { inWorld } from './testWorld';
import { until } from './until';

const mockStored = new Map<string, string>();
jest.mock('@/Device/storage', () => ({
  storage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, text: string) => void mockStored.set(key, text),
    removeItem: async (key: string) => void mockStored.delete(key),
  },
}));

type Slices = Record<string, Record<string, unknown>>;

const LINH = 1;

/** Some value of the same kind that only a user can have brought in. */
const use = (value: unknown) => {
  if (Array.isArray(value)) return [{ id: 1, name: 'of Linh' }];
  if (typeof value === 'object' && value) return { 1: { id: 1, name: 'of Linh' } };
  if (typeof value === 'boolean') return !value;
  return typeof value === 'number' ? value + 7 : 'of Linh';
};

test('whatever a user changes in any domain is gone after the log-out, but for a list', () => {
  const fresh = reducers(undefined, { type: 'start' }) as unknown as Slices;
  // These tell private records from public ones, and are tried with real ones below.
  const records: Slices = { post: { postJson: {} }, locationStore: fresh.locationStore! };
  const used = Object.fromEntries(
    Object.entries(fresh).map(([name, slice]) => [
      name,
      {
        ...Object.fromEntries(Object.entries(slice).map(([member, value]) => [member, use(value)])),
        ...records[name],
      },
    ]),
  );
  const left = reducers(used as unknown as RootState, ProfileActions.logout()) as unknown as Slices;
  const stays = Object.entries(left).flatMap(([name, slice]) =>
    Object.keys(slice)
      .filter((member) => JSON.stringify(slice[member]) !== JSON.stringify(fresh[name]![member]))
      .map((member) => `${name}.${member}`),
  );
  expect(stays.sort()).toEqual([
    'backUpUserAction.videoPlaybacks',
    'dishStore.dishJson',
    'dishStore.foodListByDish',
    'generalInformation.areaJson',
    'generalInformation.currencyIdDefault',
    'generalInformation.currencyList',
    'generalInformation.exchangeRateJson',
    'generalInformation.measurementList',
    'homeSearch.countries',
    'homeSearch.jsonProvinces',
    'homeSearch.selectedCountry',
    'language.language',
    'navigation.activeTabBarBottom',
    'profile.appleAccountInfo',
    'profile.objectUsers',
    'setting.locationDetailSwipeGuideVisible',
    'setting.userColorScheme',
    'startup.renderedFirstTime',
    'startup.shouldShowMeteor',
    'startup.showOnboarding',
    'voucher.shouldShowModalNotification',
  ]);
});

test(
  'of the records that a user has loaded only public ones stay, in the state and on the device, without marks',
  inWorld(async ({ world }, open) => {
    const { dispatch, ask, read } = await open(LINH);
    const { email, phone } = world.accounts.need(LINH);
    const state = () => read((all) => all);
    const privatePost = world.posts.find(
      ({ creatorId, accessType }) => creatorId === LINH && accessType === 'PRIVATE',
    )!;

    await ask(ProfileActions.getProfileRequest({ id: LINH }));
    dispatch(CommunityActions.getFollowingPostListRequest({ firstPage: true }));
    dispatch(PostActions.getPostById(privatePost.id));
    dispatch(FollowActions.getFollowingListRequest({ targetUserId: LINH }));
    await ask(BookmarkActions.getLocationBookmarkRequest({ bookmarkType: 'LOCATION_ALL' }));

    const { token, refreshToken } = state().profile;
    const marks = ['"liked":true', '"bookmarked":true', '"isSaved":true', 'ACCEPTED', 'PRIVATE'];
    const traces = [token, refreshToken, email!, phone!, ...marks];
    const device = () => [...mockStored.values()].join().replaceAll('\\', '');
    const isTraced = (trace: string) => device().includes(trace) && JSON.stringify(state()).includes(trace);
    await until(() => traces.every(isTraced));

    dispatch(ProfileActions.logout());
    await until(() => !device().includes(token));
    expect(traces.filter((trace) => (JSON.stringify(state()) + device()).includes(trace))).toEqual([]);
    expect(Object.keys(state().post.postJson).length).toBeGreaterThan(0);
    expect(state().profile.objectUsers[LINH]).toMatchObject({ name: 'Trần Khánh Linh' });
  }),
);

test(
  'how far places are from a user stands in the list that was asked for there, and nowhere after the log-out',
  inWorld(async (_, open) => {
    const { dispatch, ask, read, leave } = await open(LINH);
    await ask(HomeActions.getLocationAroundRequest({ coordinates: { latitude: 16.06, longitude: 108.22 } }));
    expect(read(HomeSelectors.selectLocationAroundList('FOOD'))[0]).toMatchObject({
      distance: expect.any(Number),
    });
    await leave();
    expect([...mockStored.values()].join()).not.toContain('distance');
    dispatch(ProfileActions.logout());
    expect(read((state) => JSON.stringify(state))).not.toContain('distance');
  }),
);
