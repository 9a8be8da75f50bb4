import { BookmarkActions, BookmarkSelectors } from '../Bookmark';
import { GoodsActions, GoodsSelectors } from '../Goods';
import { HomeMapRegionActions, HomeMapRegionSelectors } from '../HomeMapRegion';
import { LocationActions } from '../Location';
import { LocationStoreSelectors } from '../LocationStore';
import { MyLocationActions, MyLocationSelectors } from '../MyLocation';
import { PostActions } from '../Post';
import { ProfileActions } from '../Profile';
import { inWorld } from '../testWorld';
import { until } from '../until';
import { ContributeActions as A, ContributeSelectors as S } from '.';

const KINDS = ['WHERE', 'FOOD', 'DRINK', 'STAY', 'SPA', 'POST', 'GOODS'] as const;
const COUNTERS = [
  'totalWhere',
  'totalFood',
  'totalDrink',
  'totalStay',
  'totalSpa',
  'totalPost',
  'totalGoods',
] as const;
const medias = [{ uri: 'file:///bay.jpg', resourceType: 'IMAGE' }];
const place = { latitude: 16.05, longitude: 108.2, checkInLocationType: 'FOOD' } as const;

test(
  'the lists of all kinds load side by side, to their ends, and agree with the counts',
  inWorld(async (_, open) => {
    const phone = await open(1);
    await phone.ask(A.getContributeStatisticRequest());
    await Promise.all(
      KINDS.map(async (type) => {
        const getList = () =>
          phone.read(S.selectContributeByType(type)) as readonly { id: number; createdAt?: string }[];
        const getTotal = () => phone.read(S.selectContributeByTypeTotal(type))!;
        await phone.ask(A.getContributeByTypeRequest({ type, offset: 0, firstPage: true }));
        while (getList().length < getTotal()) {
          const { length: offset, [offset - 1]: last } = getList();
          await phone.ask(A.getContributeByTypeRequest({ type, offset, createdAtLt: last!.createdAt }));
          expect(getList().length).toBeGreaterThan(offset);
        }
      }),
    );
    const statistic = phone.read(S.selectContributeStatistic);
    const lengths = KINDS.map((type) => phone.read(S.selectContributeByType(type)).length);
    expect(lengths).toEqual(COUNTERS.map((counter) => statistic[counter]));
    expect(Math.min(...lengths)).toBeGreaterThan(20);

    const [accepted, others] = [
      S.selectContributeByTypeTotalAccept,
      S.selectContributeByTypeTotalNotAccepted,
    ];
    expect(phone.read(accepted('STAY'))! + phone.read(others('STAY'))!).toBe(statistic.totalStay);
    expect(phone.read(accepted('POST'))).toBeUndefined();
    // One accepted and one other price are deleted, and both numbers follow.
    for (const isAccepted of [true, false]) {
      const counts = () => [phone.read(accepted('GOODS')), phone.read(others('GOODS'))] as [number, number];
      const [before, rest] = counts();
      const goods = phone.read(S.selectContributeByType('GOODS'));
      const { id } = goods.find(({ verifyStatus }) => (verifyStatus === 'ACCEPTED') === isAccepted)!;
      await phone.ask(GoodsActions.deleteGoodsRequest({ id }));
      expect(counts()).toEqual(isAccepted ? [before - 1, rest] : [before, rest - 1]);
    }
    const stay = phone.read(S.selectContributeByType('STAY'))[0]!;
    await phone.ask(A.deleteLocationRequest({ stayId: stay.id }));
    expect(phone.read(accepted('STAY'))! + phone.read(others('STAY'))!).toBe(statistic.totalStay - 1);

    const read = (place: object) => phone.read(LocationStoreSelectors.selectLocationFromStore(place));
    const load = async ({ whereId }: { whereId?: number | null }) => {
      await phone.ask(LocationActions.getLocationByIdWithTypeRequest({ whereId }));
      return read({ whereId });
    };
    const sights = phone.read(S.selectContributeByType('WHERE')).map(read);
    const changed = await load(sights.find(({ isLocationRequest }) => isLocationRequest)!);
    expect(changed.locationRequest!.description).not.toBe(changed.description);
    // The list tells less of a place, and takes nothing away.
    await phone.ask(A.getContributeByTypeRequest({ type: 'WHERE', offset: 0, firstPage: true }));
    expect(read(changed)).toEqual({ ...changed, pictureBlur: expect.any(String) });

    // The card of a place that has just been changed says so too.
    const unchanged = sights.find((sight) => !sight.isLocationRequest && sight.verifyStatus === 'ACCEPTED')!;
    const { id, location, name } = await load(unchanged);
    const input = { ...place, checkInLocationType: 'WHERE', name: `${name} 2` } as const;
    await phone.ask(A.updateLocationRequest({ id: id!, locationId: location!.id, input }));
    expect(await load(unchanged)).toMatchObject({ name, isLocationRequest: true });

    const review = phone.read(S.selectContributeByType('POST'))[0]!;
    await phone.ask(PostActions.deletePostRequest({ postId: review.id, postType: 'REVIEW' }));
    expect(phone.read(S.selectContributeStatistic).totalPost).toBe(statistic.totalPost - 1);
    expect(phone.read(S.selectContributeByType('POST'))).not.toContainEqual(review);

    const written = { postType: 'REVIEW', content: 'new', point: 80, tagPostRequest: { foodId: 1 } } as const;
    for (const showOnMode of ['COMMUNITY', 'PROFILE'] as const)
      await phone.ask(PostActions.createPostRequest({ ...written, showOnMode }));
    expect(phone.read(S.selectContributeStatistic).totalPost).toBe(statistic.totalPost);
    expect(phone.read(S.selectContributeByType('POST'))).toHaveLength(statistic.totalPost);
  }),
);

test(
  'a place is created once, changed with its pictures in order, and deleted without the sight of the same number',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const createRequest = A.createLocationRequest({ input: { ...place, name: 'Bún mới', medias } });
    const [first, second] = await Promise.allSettled([phone.ask(createRequest), phone.ask(createRequest)]);
    expect([first.status, second.status]).toEqual(['fulfilled', 'rejected']);
    const { foodId } = (first as { value: { foodId: number } }).value;
    const row = world.places.FOOD.need(foodId);
    const [kept] = row.mediaIds;
    expect(phone.read(S.selectContributeStatistic).totalFood).toBe(1);

    const input = { ...place, name: 'Bún cũ', medias: [...medias, { id: String(kept) }] };
    const update = A.updateLocationRequest({ id: foodId, locationId: row.location.id, input });
    await phone.ask(update);
    expect(row).toMatchObject({ name: 'Bún cũ', mediaIds: [kept, expect.any(Number)] });
    world.obstruct('updateLocationCheckIn', { refuse: 'OUT_OF_ORDER' });
    await expect(phone.ask(update)).rejects.toThrow('OUT_OF_ORDER');
    expect(phone.read(S.selectCreateLocationLoading)).toBe(false);

    // A sight with the number of the new place stands in the list beside it.
    const sight = world.places.WHERE.add({ ...row, id: foodId, kind: 'WHERE', verifyStatus: 'ACCEPTED' });
    for (const type of ['FOOD', 'WHERE'] as const) await phone.ask(A.getContributeByTypeRequest({ type }));
    const getIds = (type: 'FOOD' | 'WHERE') => phone.read(S.selectContributeByType(type)).map(({ id }) => id);
    expect([getIds('FOOD')[0], getIds('WHERE')[0]]).toEqual([foodId, sight.id]);
    // The user has been there and saved it, the sight of the same number too.
    for (const ids of [{ foodId }, { whereId: sight.id }]) {
      world.bookmarks.add({ ...ids, userId: 1, createdAt: new Date().toISOString() });
      world.visits.add({ ...ids, userId: 1, createdAt: new Date().toISOString() });
    }
    const all = { bookmarkType: 'LOCATION_ALL' } as const;
    await phone.ask(BookmarkActions.getLocationBookmarkRequest(all));
    await phone.ask(MyLocationActions.getMyVisitedLocationsRequest({ userId: 1 }));
    const getMarks = () => [
      phone.read(BookmarkSelectors.selectListLocation(all)).filter((entry) => entry.foodId === foodId).length,
      phone.read(BookmarkSelectors.selectListLocation(all)).filter((entry) => entry.whereId === sight.id)
        .length,
      phone.read(BookmarkSelectors.selectCountLocation(all)),
      phone.read(MyLocationSelectors.selectMyVisitedLocationByUserId(1)).countFood,
      phone.read(MyLocationSelectors.selectMyVisitedLocationByUserId(1)).countWhere,
    ];
    const [, , saved, foods, sights] = getMarks() as [number, number, number, number, number];
    await phone.ask(A.deleteLocationRequest({ foodId }));
    expect(getMarks()).toEqual([0, 1, saved - 1, foods - 1, sights]);
    expect([getIds('FOOD').includes(foodId), getIds('WHERE')[0]]).toEqual([false, sight.id]);
    const read = (ids: object) => phone.read(LocationStoreSelectors.selectLocationFromStore(ids));
    expect([read({ foodId }), read({ whereId: sight.id }).name]).toEqual([{}, 'Bún cũ']);

    await phone.ask(A.deleteLocationRequest({ whereId: sight.id }));
    expect(read({ whereId: sight.id }).creatorId).toBe(row.location.userId);
    expect(row.location.userId).not.toBe(1);
  }),
);

test(
  'goods wait for approval: others see them, and each change of them, only then',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(1), await open(2)];
    await linh.ask(A.searchRegionalRequest({ q: 'ninh binh' }));
    const adId = linh.read(S.selectRegionList)[0]!.id;
    const goods = { name: 'Cơm cháy', price: 50_000, currencyId: 1, measurementId: 1, adId, medias };
    const getPrice = async (phone: typeof linh, id: number) => {
      await phone.ask(GoodsActions.getGoodsByIdRequest({ id }));
      return phone.read(GoodsSelectors.selectGoodsById(id))!.price;
    };

    await linh.ask(A.createContributeItemRequest(goods));
    await linh.ask(A.getContributeByTypeRequest({ type: 'GOODS' }));
    const [created] = linh.read(S.selectContributeByType('GOODS'));
    expect(created).toMatchObject({ name: 'Cơm cháy', price: 50_000, verifyStatus: 'REQUESTED' });
    const { id } = created!;
    await expect(getPrice(minh, id)).rejects.toThrow('OBJECT_NOT_FOUND');

    world.goods.need(id).verifyStatus = 'ACCEPTED';
    await linh.ask(A.getContributeByTypeRequest({ type: 'GOODS' }));
    await linh.ask(HomeMapRegionActions.getRegionDataByAdCodeRequest({ adId }));
    const countVerified = () => [
      linh.read(S.selectContributeByTypeTotalAccept('GOODS')),
      linh.read(S.selectContributeByTypeTotalNotAccepted('GOODS')),
    ];
    const [accepted, others] = countVerified();
    const change = { ...goods, id, price: 60_000, medias: created!.mediaContents };
    await linh.ask(A.updateContributeItemRequest(change));
    expect(linh.read(S.selectContributeByType('GOODS'))[0]).toMatchObject({ price: 60_000 });
    expect(countVerified()).toEqual([accepted! - 1, others! + 1]);
    const inRegion = linh.read(HomeMapRegionSelectors.selectRegionData(adId)).goods;
    expect(inRegion?.find((card) => card.id === id)).toMatchObject({ minPrice: 60_000 });
    expect(linh.read(GoodsSelectors.selectGoodsById(id))).toMatchObject({ verifyStatus: 'EDIT_REQUESTED' });
    expect([await getPrice(linh, id), await getPrice(minh, id)]).toEqual([60_000, 50_000]);
    await expect(minh.ask(A.updateContributeItemRequest(change))).rejects.toThrow('PERMISSION_DENIED');

    const { totalGoods } = linh.read(S.selectContributeStatistic);
    await linh.ask(GoodsActions.deleteGoodsRequest({ id }));
    expect(linh.read(S.selectContributeStatistic).totalGoods).toBe(totalGoods - 1);
    expect(linh.read(S.selectContributeByType('GOODS')).map((entry) => entry.id)).not.toContain(id);
    // They belong to everybody now.
    expect(await getPrice(minh, id)).toBe(50_000);
  }),
);

test(
  'the contributions of one user never reach the next one on the phone',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    world.obstruct('getSpas', { delay: 300 });
    const sent = jest.spyOn(globalThis, 'fetch');
    const late = phone.ask(A.getContributeByTypeRequest({ type: 'SPA' }));
    await until(() => sent.mock.calls.some(([, request]) => String(request?.body).includes('getSpas')));
    phone.dispatch(ProfileActions.logout());
    await expect(late).rejects.toThrow('signed out');
    await expect(phone.ask(A.getContributeByTypeRequest({ type: 'SPA' }))).rejects.toThrow('signed out');
    expect(phone.read(S.selectContributeByType('SPA'))).toEqual([]);
    expect(phone.read(S.selectContributeByTypeLoading('SPA'))).toBe(false);
  }),
);
