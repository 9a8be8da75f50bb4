/*
 * Plays the goods slice against a simulated service: lists by province with paging and search, and
 * the life of a comment from sending to deletion. `obstruct` delays, refuses or loses calls, so
 * that replies overlap in a chosen way. `openGoods` loads the first comments and returns the
 * helpers that the comment tests share. The results are checked against the phone's state and,
 * where it matters, against the rows in `world`.
 */
import { inWorld, type Phone } from '../testWorld';
import { GoodsActions as A, GoodsSelectors as S } from '.';

/** Comments that are not sent yet have a time as their id. */
const [NOON, LATER] = [Date.UTC(2026, 2, 5, 12), Date.UTC(2026, 2, 5, 13)];
/**
 * The name matters: the upload of 'refuse' is turned down with FILE_TOO_LARGE, while 'bay' goes
 * through.
 */
const picture = (name: string) => ({ uri: `file:///${name}.jpg`, resourceType: 'IMAGE' });

test(
  'the prices of a province come page by page; one that is searched there takes over from the page on its way',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const provinceOf = (name: string) => world.regions.find((region) => region.name === name)!.id;
    const adId = provinceOf('Đà Nẵng');
    const own = provinceOf('Quảng Nam');
    const ask = (more: { adId?: number; offset?: number; q?: string } = {}) =>
      phone.ask(A.getRegionGoodsListRequest({ adId, ...more }));
    const getNames = () =>
      phone.read(S.selectGoodsList(adId)).map(({ id }) => phone.read(S.selectGoodsById(id))!.name);

    world.obstruct('getGoods', { delay: 300 });
    // Two provinces load at the same time, which shows that neither list overwrites the other.
    await Promise.all([ask({ adId: own }), ask()]);
    // The number of goods shown serves as the next offset. The loop relies on every page adding
    // something, otherwise it would not end.
    while (getNames().length < phone.read(S.selectGoodsTotal(adId))) await ask({ offset: getNames().length });
    // Names are compared as a set, so goods that came twice would leave fewer than 24.
    expect(new Set(getNames()).size).toBe(24);
    expect(phone.read(S.selectGoodsList(own)).length).toBeGreaterThan(5);

    world.obstruct('getGoods', { delay: 300 });
    // A further page and a search overlap in the same province. The search has to win, and the
    // page it replaces must neither add its goods nor leave the loading flag on. 'xoai' finds
    // 'Xoài cát', so case and accents do not count.
    await Promise.all([ask({ offset: 24 }), ask({ q: 'xoai' })]);
    expect(getNames()).toEqual(['Xoài cát']);
    expect(phone.read(S.selectGoodsLoading(adId))).toBe(false);

    // The cast lets a text through where a number is expected; malformed, negative and unknown ids
    // must fail alike.
    for (const id of ['abc', -1, 999] as number[])
      await expect(phone.ask(A.getGoodsByIdRequest({ id }))).rejects.toThrow('OBJECT_NOT_FOUND');
  }),
);

const openGoods = async (phone: Phone, goodsId: number) => {
  const getList = () => phone.read(S.selectCommentList(goodsId));
  const load = (offset = 0) => phone.ask(A.getCommentForGoodsRequest({ goodsId, offset }));
  // The id doubles as the time of creation. `price` goes to the request and also into the preview
  // as `minPrice`, so the comment can be shown before the service answers.
  const write = (id: number, content: string, more: { price?: number; image?: { uri: string } } = {}) => {
    const createdAt = new Date(id).toISOString();
    const previewData = { id, createdAt, content, minPrice: more.price, status: 'POSTING' } as const;
    return phone.ask(
      A.createCommentForGoodsRequest({ goodsId, previewData, content, currencyId: 1, ...more }),
    );
  };
  await load();
  return { getList, load, write, getTotal: () => phone.read(S.selectCommentTotal(goodsId)) };
};

test(
  'each comment is shown once, whatever page comes while it is being sent; one that fails stays and is sent again',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const { getList, getTotal, load, write } = await openGoods(phone, 1);
    const isBusy = () => phone.read(S.selectCreateCommentLoading(1));
    const before = getTotal();

    world.obstruct('createCommentForGoods', { delay: 300 });
    const sending = write(NOON, 'slow', { price: 0 });
    // A page arrives while the comment is still being sent; it must neither push the preview out
    // nor show it twice.
    await load();
    expect(getList()[0]).toMatchObject({ id: NOON, content: 'slow', status: 'POSTING' });
    expect(isBusy()).toBe(true);
    await sending;
    // A price of 0 is a real price and has to survive, which a plain truth test on it would spoil.
    expect(getList()[0]).toMatchObject({ status: 'POSTED', minPrice: 0 });
    expect([isBusy(), getTotal()]).toEqual([false, before + 1]);

    await expect(write(LATER, 'kept', { image: picture('refuse') })).rejects.toThrow('FILE_TOO_LARGE');
    await load();
    // The failed comment is in the list but not in the total, hence `<=`: with a total of 12 the
    // loop runs on until 13 entries are there.
    while (getList().length <= getTotal()) await load(getList().length);
    const failed = getList()[0]!;
    expect(failed).toMatchObject({ content: 'kept', status: 'FAILURE', media: picture('refuse') });
    const sentIds = getList().flatMap(({ id, isUnsent }) => (isUnsent ? [] : id));
    const all = world.comments.where(({ goodsId, commentId }) => goodsId === 1 && !commentId);
    // The length rules out duplicates, and the sets below rule out missing or foreign ids.
    expect(sentIds).toHaveLength(all.length);
    expect(new Set(sentIds)).toEqual(new Set(all.map(({ id }) => id)));

    // The service has it, but its answer is lost with the line.
    world.obstruct('ANSWER createCommentForGoods', { drop: true });
    // Uses the id of the failed comment again, so the new attempt takes its place instead of
    // adding another entry.
    const sendAgain = () => write(failed.id, 'kept', { image: picture('bay') });
    await expect(sendAgain()).rejects.toBeInstanceOf(Error);
    await sendAgain();
    const sent = getList()[0]!;
    expect(sent).toMatchObject({ status: 'POSTED', mediaContent: { id: sent.pictureId } });
    // Two comments were added, 'slow' and 'kept'. The repeated sending counts once and leaves one
    // row, although the service had already taken the attempt before it.
    expect(getTotal()).toBe(before + 2);
    expect(world.comments.where(({ rawContent }) => rawContent === 'kept')).toHaveLength(1);
  }),
);

test(
  'an own comment is changed and deleted; what the server never had leaves without a word to it',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const { getList, getTotal, load, write } = await openGoods(phone, 1);
    const before = getTotal();
    await write(NOON, 'first', { price: 5000, image: picture('bay') });
    const { pictureId, ...comment } = getList()[0]!;
    const edit = (price: number | null, imageId?: number | null) =>
      phone.ask(
        A.updateCommentRequest({
          goodsId: 1,
          previewData: { ...comment, pictureId, content: 'second', minPrice: price },
          content: 'second',
          price,
          currencyId: 1,
          imageId,
        }),
      );
    await edit(7000, pictureId);
    // Loads again so that the checks see what the service has stored and not the preview of the
    // edit.
    await load();
    expect(getList()[0]).toMatchObject({ content: 'second', minPrice: 7000, pictureId });
    // A null price and no `imageId` take both price and picture away. The keys have to be gone,
    // since `toHaveProperty` also accepts a key whose value is undefined.
    await edit(null);
    await load();
    expect(getList()[0]).not.toHaveProperty('minPrice');
    expect(getList()[0]).not.toHaveProperty('mediaContent');

    world.obstruct('createCommentForGoods', { refuse: 'OUT_OF_ORDER' });
    await expect(write(LATER, 'unsent')).rejects.toThrow('OUT_OF_ORDER');
    const remove = (commentId: number) => phone.ask(A.deleteCommentRequest({ goodsId: 1, commentId }));
    await remove(LATER);
    // The unsent comment was never counted, so removing it leaves the total at `before + 1`, which
    // is the first comment.
    expect([getList()[0]!.content, getTotal()]).toEqual(['second', before + 1]);
    await remove(comment.id);
    expect(getTotal()).toBe(before);
    expect(world.comments.get(comment.id)).toBeUndefined();

    const foreign = getList().find(({ creatorId }) => creatorId !== 1)!;
    await expect(remove(foreign.id)).rejects.toThrow('PERMISSION_DENIED');
    // After the refusal the comment of the other user must stand in the list unchanged.
    expect(getList()).toContainEqual(foreign);
  }),
);
