import { PostActions, PostSelectors } from '../Post';
import { inWorld } from '../testWorld';
import { StoreActions as A, StoreSelectors as S } from '.';

test(
  'the stores of a region come page by page; of two searches the newer one is shown, also when it is answered first',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    const { location } = world.stores.need(1);
    const adId = location.regionId!;
    const ask = (more: { offset?: number; q?: string } = {}) =>
      phone.ask(A.getStoreListRequest({ adId, ...more }));
    const getIds = () => phone.read(S.selectStoreList(adId)).map(({ id }) => id);

    await ask();
    const firstPage = getIds();
    await ask({ offset: firstPage.length });
    expect(getIds().slice(0, 10)).toEqual(firstPage);
    expect(new Set(getIds()).size).toBe(20);
    expect(phone.read(S.selectStoreTotal(adId))).toBe(
      world.stores.where((store) => store.location.regionId === adId).length,
    );

    world.obstruct('getTopStoreV2', { delay: 300 });
    await Promise.all([ask({ q: 'sơn trà' }), ask({ q: 'áo dài' })]);
    expect(getIds().map((id) => phone.read(S.selectStore(id)).name)).toEqual(['Áo Dài Phố Hàn']);
    expect(phone.read(S.selectStoreLoading(adId))).toBe(false);

    world.obstruct('getTopStoreV2', { refuse: 'OUT_OF_ORDER' });
    await expect(ask()).rejects.toThrow('OUT_OF_ORDER');
    expect(phone.read(S.selectStoreLoading(adId))).toBe(false);
    expect(getIds()).toHaveLength(1);
  }),
);

test(
  'a store and its reviews: each once, newest first, with one that has just been written or deleted',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const reviews = world.posts.where(({ storeId }) => storeId === 1);
    await phone.ask(A.getStoreByIdRequest({ id: 1 }));
    expect(phone.read(S.selectStore(1))).toMatchObject({
      name: world.stores.need(1).name,
      totalReview: reviews.length,
      openAt: '08:00',
      picture: expect.stringContaining('/media-store/shop-treats.jpg'),
      aspectRatio: 1,
    });
    await expect(phone.ask(A.getStoreByIdRequest({ id: 999 }))).rejects.toThrow('OBJECT_NOT_FOUND');

    const getList = () => phone.read(S.selectStoreReviewList(1));
    await phone.ask(A.getStoreReviewListRequest({ id: 1, firstPage: true }));
    while (phone.read(S.selectStoreReviewTotalNext(1)))
      await phone.ask(A.getStoreReviewListRequest({ id: 1, createdAtLt: getList().at(-1)!.createdAt }));
    const newestFirst = reviews.toSorted((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));
    const all = newestFirst.map(({ id }) => id);
    expect(getList().map(({ id }) => id)).toEqual(all);

    const review = {
      postType: 'REVIEW',
      content: 'Good',
      point: 80,
      tagPostRequest: { storeId: 1 },
    } as const;
    await phone.ask(PostActions.createPostRequest({ ...review, accessType: 'PUBLIC', showOnMode: 'ALL' }));
    const postId = getList()[0]!.id;
    expect(getList().map(({ id }) => id)).toEqual([postId, ...all]);
    expect(phone.read(PostSelectors.selectPostById(postId))).toMatchObject({ content: 'Good' });

    await phone.ask(PostActions.deletePostRequest({ postId, postType: 'REVIEW' }));
    expect(getList().map(({ id }) => id)).toEqual(all);
  }),
);
