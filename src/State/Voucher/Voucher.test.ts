import { BookmarkActions, BookmarkSelectors } from '../Bookmark';
import { ProfileActions } from '../Profile';
import { inWorld, type Phone } from '../testWorld';
import { VoucherActions as A, VoucherSelectors as S, type VoucherInput } from '.';
import { formatVoucherDetail } from './formatters';

const [LINH, MINH] = [1, 2];
const picture = (name: string) => ({ uri: `file:///${name}.jpg`, resourceType: 'IMAGE' });

const openVouchers = (phone: Phone) => {
  type Search = Parameters<typeof A.getVoucherListRequest>[0];
  const ask = (more: Search = {}) => phone.ask(A.getVoucherListRequest(more));
  const askOwn = (more: Search = {}) => phone.ask(A.getMyVoucherListRequest(more));
  const getList = () => phone.read(S.selectVoucherList).map(({ id }) => phone.read(S.selectVoucherById(id))!);
  const getOwn = () => phone.read(S.selectMyVoucherList).map(({ id }) => id);
  return { ask, askOwn, getList, getOwn, getNames: () => getList().map(({ name }) => name) };
};

test(
  'vouchers come page by page and are narrowed by kind, area, period and name; the newest search wins',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { ask, askOwn, getList, getOwn, getNames } = openVouchers(phone);
    await Promise.all([ask(), askOwn()]);
    while (getList().length < phone.read(S.selectVoucherTotal)) await ask({ offset: getList().length });
    while (getOwn().length < phone.read(S.selectMyVoucherTotal)) await askOwn({ offset: getOwn().length });
    expect(getList().length).toBeGreaterThan(30);
    expect(getOwn()).toHaveLength(25);
    expect(getList().every(({ mediaContents }) => mediaContents.length > 0)).toBe(true);

    await ask({ typeOfVoucher: ['STAY', 'SPA'] });
    expect(getList().every(({ typeOfVoucher }) => /STAY|SPA/.test(typeOfVoucher!))).toBe(true);
    const daNang = world.regions.find(({ name }) => name === 'Đà Nẵng')!.id;
    await ask({ adId: [daNang] });
    const areas = getList().map(({ areaList }) => areaList.map(({ id }) => id));
    expect(areas.every((ids) => ids.length === 0 || ids.includes(daNang))).toBe(true);

    // A voucher that ends today is good until the end of the day.
    const [first] = world.vouchers.all();
    const now = new Date();
    first!.endTime = new Date(
      now.getFullYear(),
      now.getMonth(),
      now.getDate() + 1,
      0,
      0,
      0,
      -1,
    ).toISOString();
    await ask({ q: first!.name });
    expect(getNames()).toEqual([first!.name]);
    await ask({ q: first!.name, startTime: '01/01/2100' });
    expect(getNames()).toEqual([]);

    world.obstruct('getVouchers', { delay: 300 });
    await Promise.all([ask({ isRefresh: true }), ask({ q: 'pho sang' })]);
    expect(getNames()).toEqual(['Phở sáng kèm quẩy']);
    world.obstruct('getVouchers', { refuse: 'OUT_OF_ORDER' });
    await expect(ask({ isRefresh: true, q: 'tour' })).rejects.toThrow('OUT_OF_ORDER');
    expect([phone.read(S.selectVoucherRefreshing), getNames().length]).toEqual([false, 1]);
  }),
);

test(
  'a voucher is created, found by its creator alone, changed with its kept pictures, and deleted',
  inWorld(async ({ world }, open) => {
    const [linh, minh] = [await open(LINH), await open(MINH)];
    const [mine, others] = [openVouchers(linh), openVouchers(minh)];
    const province = world.regions.find(({ name }) => name === 'Đà Nẵng')!;
    const [food] = world.places.FOOD.all();
    const input: VoucherInput = {
      name: 'Tặng một tấm ảnh',
      typeOfVoucher: ['FOOD', 'OTHER'],
      countryId: province.parentId,
      areaIdLevel2: [province.id],
      systemLocations: [{ locationType: 'FOOD', id: food!.id }],
      otherLocations: [{ name: 'Nhà Linh', address: '12 Lê Lợi' }],
      medias: [picture('one'), picture('two')],
    };
    const create = (more: Partial<VoucherInput> = {}) =>
      linh.ask(A.createVoucherRequest({ input: { ...input, ...more } }));

    await expect(create({ medias: [picture('refuse')] })).rejects.toThrow('FILE_TOO_LARGE');
    world.obstruct('createVoucher', { delay: 300 });
    const creating = create();
    await expect(create()).rejects.toThrow('on its way');
    expect(linh.read(S.selectCreateVoucherLoading)).toBe(true);
    await creating;
    expect(linh.read(S.selectCreateVoucherLoading)).toBe(false);

    const search = { q: 'tam anh', adId: [province.id] };
    await Promise.all([mine.ask(search), mine.askOwn(), others.ask(search)]);
    expect([mine.getNames(), others.getNames()]).toEqual([[input.name], []]);
    const [voucher] = mine.getList();
    expect(voucher).toMatchObject({
      verifyStatus: 'REQUESTED',
      voucherLocationList: [
        { type: 'SYSTEM', foodId: food!.id, locationName: food!.name },
        { type: 'OTHER', locationName: 'Nhà Linh', locationAddress: '12 Lê Lợi' },
      ],
    });

    const voucherId = voucher!.id;
    const kept = voucher!.mediaContents[1]!;
    const change = { ...input, name: 'Tặng hai tấm', medias: [picture('three'), kept] };
    world.vouchers.need(voucherId).verifyStatus = 'ACCEPTED';
    await expect(minh.ask(A.updateVoucherRequest({ voucherId, input: change }))).rejects.toThrow(
      'PERMISSION_DENIED',
    );
    await linh.ask(A.updateVoucherRequest({ voucherId, input: change }));
    await linh.ask(A.getVoucherByIdRequest({ voucherId }));
    expect(linh.read(S.selectVoucherById(voucherId))).toMatchObject({
      name: 'Tặng hai tấm',
      mediaContents: [{ id: kept.id }, { uri: '' }],
    });
    // Others see what was accepted.
    await minh.ask(A.getVoucherByIdRequest({ voucherId }));
    expect(minh.read(S.selectVoucherById(voucherId))).toMatchObject({ name: input.name });

    await linh.ask(BookmarkActions.createBookmarkRequest({ voucherId, bookmarkType: 'VOUCHER' }));
    await linh.ask(BookmarkActions.getVoucherBookmarkRequest({ bookmarkType: 'VOUCHER' }));
    const [own, all] = [linh.read(S.selectMyVoucherTotal), linh.read(S.selectVoucherTotal)];
    const like = world.vouchers.find(({ id, kinds }) => id !== voucherId && kinds.includes('FOOD'))!.id;
    await linh.ask(A.getSameVoucherListRequest({ voucherId: like }));
    const lists = [S.selectVoucherList, S.selectMyVoucherList, S.selectSameVoucherList(like)];
    const getListed = () => lists.map((select) => linh.read(select).some(({ id }) => id === voucherId));
    expect(getListed()).toEqual([true, true, true]);
    await linh.ask(A.deleteVoucherRequest({ voucherId }));
    expect(getListed()).toEqual([false, false, false]);
    expect([linh.read(S.selectMyVoucherTotal), linh.read(S.selectVoucherTotal)]).toEqual([own - 1, all - 1]);
    const saved = linh.read(BookmarkSelectors.selectListVoucher({ bookmarkType: 'VOUCHER' }));
    expect(saved.some((entry) => entry.voucherId === voucherId)).toBe(false);
    await expect(linh.ask(A.getVoucherByIdRequest({ voucherId }))).rejects.toThrow('OBJECT_NOT_FOUND');
  }),
);

test(
  'saved vouchers are marked, those that are gone count; the next user finds the public ones without marks',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const getSaved = () => phone.read(BookmarkSelectors.selectListVoucher({ bookmarkType: 'VOUCHER' }));
    const ask = (offset = 0) =>
      phone.ask(BookmarkActions.getVoucherBookmarkRequest({ bookmarkType: 'VOUCHER', offset }));
    await ask();
    expect(getSaved().map(({ isGone = false }) => isGone)).toEqual([true, ...Array<boolean>(14).fill(false)]);
    for (let length = 0; length !== getSaved().length; await ask(length)) length = getSaved().length;
    expect(getSaved()).toHaveLength(33);
    const { id, voucherId } = getSaved()[1]!;
    const getVoucher = () => phone.read(S.selectVoucherById(voucherId));
    expect(getVoucher()).toMatchObject({ isSaved: true });
    await phone.ask(BookmarkActions.deleteBookmarkRequest({ id, voucherId, type: 'VOUCHER' }));
    expect(getVoucher()).toMatchObject({ isSaved: false });
    await phone.ask(BookmarkActions.createBookmarkRequest({ voucherId, bookmarkType: 'VOUCHER' }));
    expect(getVoucher()).toMatchObject({ isSaved: true });

    const waiting = world.vouchers.find((row) => row.creatorId === LINH && row.verifyStatus === 'REQUESTED')!;
    await phone.ask(A.getVoucherByIdRequest({ voucherId: waiting.id }));
    await phone.ask(A.getSameVoucherListRequest({ voucherId }));
    expect(phone.read(S.selectSameVoucherList(voucherId)).length).toBeGreaterThan(3);
    world.obstruct('getMyVouchers', { delay: 300 });
    const late = phone.ask(A.getMyVoucherListRequest({}));
    phone.dispatch(ProfileActions.logout());
    await expect(late).rejects.toThrow('signed out');
    expect([getVoucher()?.isSaved, phone.read(S.selectVoucherById(waiting.id))]).toEqual([false, undefined]);
    expect(phone.read(S.selectMyVoucherList)).toEqual([]);
  }),
);

test('places of a voucher: an address is composed once its place is accepted; a place that is gone is left out', () => {
  const location = { houseNumber: '12', street: 'Lê Lợi', province: 'Đà Nẵng', userAddress: 'cạnh chợ' };
  const place = (verifyStatus: string) => ({ id: 8, name: 'Phở', verifyStatus, location });
  const voucherLocations = [
    { id: 1, type: 'SYSTEM', foodId: 8, food: place('REQUESTED') },
    { id: 2, type: 'SYSTEM', stayId: 8, stay: place('ACCEPTED') },
    { id: 3, type: 'SYSTEM', stayId: 9, stay: null },
  ];
  const voucher = formatVoucherDetail({ id: 1, mediaContents: [], voucherLocations } as never);
  expect(voucher).toMatchObject({ isSaved: false, aspectRatio: 1, metadata: {}, mediaContents: [] });
  expect(voucher.voucherLocationList).toEqual([
    {
      id: 1,
      type: 'SYSTEM',
      foodId: 8,
      locationName: 'Phở',
      locationAddress: 'cạnh chợ',
      verifyStatus: 'REQUESTED',
    },
    {
      id: 2,
      type: 'SYSTEM',
      stayId: 8,
      locationName: 'Phở',
      locationAddress: '12 Lê Lợi, Đà Nẵng',
      verifyStatus: 'ACCEPTED',
    },
  ]);
});
