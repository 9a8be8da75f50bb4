import { settle, startStore } from '../testStore';
import { StickerActions as A, StickerSelectors as S } from '.';

const sticker = (id: number) => ({ id, picture: `${id}.png`, pictureBlur: null, metadata: '{}' });

test('the sticker just used leads the recent ones, and only 80 of them stay', () => {
  const store = startStore({});
  const recent = () => S.selectStickerList(0)(store.getState()).map(({ id }) => id);
  for (let id = 1; id <= 81; id += 1) store.dispatch(A.addStickerRecent({ sticker: sticker(id) }));
  expect([recent().length, recent()[0], recent().at(-1)]).toEqual([80, 81, 2]);
  store.dispatch(A.addStickerRecent({ sticker: sticker(40) }));
  expect([recent().length, recent()[0], recent().at(-1)]).toEqual([80, 40, 2]);
});

test('packs load side by side and outlive a failure', async () => {
  let isOnline = true;
  const store = startStore({
    getStickerTypes: () => ({ data: [{ id: 1, name: 'Heo con', cover: null }] }),
    getStickers: ({ filter }) => {
      if (!isOnline) throw new Error('offline');
      return { data: [{ id: filter.where.stickerTypeId * 10, url: 'a', urlBlur: 'b', metadata: '{}' }] };
    },
  });
  const load = async () => {
    for (const stickerTypeId of [1, 2]) store.dispatch(A.getStickerByTypeRequest({ stickerTypeId }));
    await settle();
    return [1, 2].map((id) => S.selectStickerList(id)(store.getState())[0]?.id);
  };
  store.dispatch(A.getStickerTypeRequest());
  expect(await load()).toEqual([10, 20]);
  isOnline = false;
  expect(await load()).toEqual([10, 20]);
  expect(S.selectStickerTypeList(store.getState())).toMatchObject([{ id: 1, name: 'Heo con' }]);
});
