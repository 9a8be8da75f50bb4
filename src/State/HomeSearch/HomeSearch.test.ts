import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';

import { root } from '@/State/routines';

import { HomeSearchActions, HomeSearchReducer, HomeSearchSelectors } from '.';

const start = (query: jest.Mock) => {
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers({ homeSearch: HomeSearchReducer }),
    middleware: (standard) => standard({ serializableCheck: false }).concat(saga),
  });
  saga.run(root, { query } as never);
  return store;
};
const answer = (field: string, data: object[], count = data.length) => ({
  data: { [field]: { count, data } },
});
const country = (id: number, code: string) => ({ id, code, name: code, mediaContents: [] });
const settle = () => new Promise(setImmediate);

test.each([
  ['Vietnam', [country(1, 'TH'), country(2, 'VN')], 2],
  ['else the first country', [country(1, 'TH'), country(3, 'LA')], 1],
  ['none of an empty list', [], undefined],
])('the countries select %s', async (_, countries, selected) => {
  const store = start(jest.fn().mockResolvedValue(answer('getCountriesBySetting', countries)));
  store.dispatch(HomeSearchActions.getCountriesRequest());
  expect(HomeSearchSelectors.selectCountriesLoading(store.getState())).toBe(true);
  await settle();
  expect(HomeSearchSelectors.selectCountriesLoading(store.getState())).toBe(false);
  expect(HomeSearchSelectors.selectSelectedCountry(store.getState())?.adId).toBe(selected);
});

test('provinces are kept for each country; a failure keeps them and clears the flags', async () => {
  const query = jest.fn().mockResolvedValueOnce(answer('getCountriesBySetting', [country(2, 'VN')]));
  const store = start(query);
  const read = async (offset: number) => {
    store.dispatch(HomeSearchActions.getProvincesRequest({ offset }));
    await settle();
    const { loadingProvinces, refreshingProvinces } = store.getState().homeSearch;
    expect([loadingProvinces, refreshingProvinces]).toEqual([false, false]);
    return HomeSearchSelectors.selectProvinces(2)(store.getState()).map(({ adId }) => adId);
  };
  // Without a country nothing is asked for.
  expect(await read(0)).toEqual([]);
  expect(query).not.toHaveBeenCalled();

  store.dispatch(HomeSearchActions.getCountriesRequest());
  await settle();
  query
    .mockResolvedValueOnce(answer('searchPlaces', [{ adId: 20 }, { adId: 21 }], 3))
    .mockResolvedValueOnce(answer('searchPlaces', [{ adId: 22 }], 3))
    .mockRejectedValueOnce(new Error('offline'));
  expect(await read(0)).toEqual([20, 21]);
  expect(await read(2)).toEqual([20, 21, 22]);
  expect(await read(0)).toEqual([20, 21, 22]);
  expect(HomeSearchSelectors.selectProvinceTotal(2)(store.getState())).toBe(3);
});
