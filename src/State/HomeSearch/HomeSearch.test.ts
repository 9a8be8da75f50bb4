/*
 * Checks the home search in two ways. The first tests run the root saga against a mocked `query`
 * and a store with this one reducer, so the test decides what each query answers and in which
 * order. The later ones work in a simulated world, where requests can be delayed or refused and a
 * dispatched request can be awaited. Results are read mostly through the selectors.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';

import { root } from '../routines';
import { inWorld } from '../testWorld';
import { HomeSearchActions, HomeSearchReducer, HomeSearchSelectors } from '.';

const start = (query: jest.Mock) => {
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers({ homeSearch: HomeSearchReducer }),
    middleware: (standard) => standard({ serializableCheck: false }).concat(saga),
  });
  // The saga can start only once the store has been built with its middleware; `run` throws before
  // that.
  saga.run(root, { query } as never);
  return store;
};
const answer = (field: string, data: object[], count = data.length) => ({
  data: { [field]: { count, data } },
});
const country = (id: number, code: string) => ({ id, code, name: code, mediaContents: [] });
/**
 * `setImmediate` fires after the pending promise callbacks, so a mocked answer has passed through
 * the saga by then.
 */
const settle = () => new Promise(setImmediate);

// The last column is the expected id: VN wins though it stands second, without it the first
// country, TH with id 1, is taken, and an empty list selects nothing.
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
  const query = jest.fn().mockRejectedValueOnce(new Error('offline'));
  const store = start(query);
  const read = async (offset: number) => {
    store.dispatch(HomeSearchActions.getProvincesRequest({ offset }));
    await settle();
    const { loadingProvinces, refreshingProvinces } = store.getState().homeSearch;
    expect([loadingProvinces, refreshingProvinces]).toEqual([false, false]);
    return HomeSearchSelectors.selectProvinces(2)(store.getState()).map(({ adId }) => adId);
  };
  expect(await read(0)).toEqual([]);
  query
    // The next attempt asks for the missing countries too.
    .mockResolvedValueOnce(answer('getCountriesBySetting', [country(2, 'VN')]))
    .mockResolvedValueOnce(answer('searchPlaces', [{ adId: 20 }, { adId: 21 }], 3))
    .mockResolvedValueOnce(answer('searchPlaces', [{ adId: 22 }], 3))
    .mockRejectedValueOnce(new Error('offline'));
  expect(await read(0)).toEqual([20, 21]);
  expect(await read(2)).toEqual([20, 21, 22]);
  // This read fails at offset 0, after both pages have been loaded; all three provinces must still
  // be there.
  expect(await read(0)).toEqual([20, 21, 22]);
  expect(HomeSearchSelectors.selectProvinceTotal(2)(store.getState())).toBe(3);
});

const LINH = 1;

test(
  'a chosen country stays while it is offered, and the home search and its further pages keep to it',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { read, ask, dispatch } = phone;
    const search = (q: string, offset = 0) => ask(HomeSearchActions.getResultSearchRequest({ q, offset }));
    const results = () => read(HomeSearchSelectors.selectResultData);
    await ask(HomeSearchActions.getCountriesRequest());
    const [vietnam, thailand] = read(HomeSearchSelectors.selectCountries);
    expect(read(HomeSearchSelectors.selectSelectedCountry)).toEqual(vietnam);

    await search('a');
    dispatch(HomeSearchActions.changeCountry({ selectedCountry: thailand }));
    await ask(HomeSearchActions.getCountriesRequest());
    expect(read(HomeSearchSelectors.selectSelectedCountry)).toEqual(thailand);
    // The country has changed, but this asks for a further page of the search made before, so all
    // 60 results must still come from the first country.
    await search('a', results().length);
    expect(results()).toHaveLength(60);
    expect(new Set(results().map(({ country }) => country))).toEqual(new Set([vietnam!.name]));

    // From offset 0 it is a new search and takes the country chosen meanwhile.
    await search('a');
    expect(new Set(results().map(({ country }) => country))).toEqual(new Set([thailand!.name]));

    // The field is emptied, then something is chosen, while a search is on its way.
    world.obstruct('searchPlaces', { delay: 200 });
    // Not awaited, so the result is cleared while the search is under way; its late answer must
    // neither fill the list nor leave it loading.
    const late = search('bang');
    dispatch(HomeSearchActions.clearSearchResult());
    await late;
    expect([results(), read(HomeSearchSelectors.selectResultLoading)]).toEqual([[], false]);
    dispatch(HomeSearchActions.setInitDataHomeMap({ textSearch: 'Bangkok', typeSearch: 'REGION' }));
    expect(read(HomeSearchSelectors.selectTextSearch)).toBe('Bangkok');
    // `toBe` compares identity: two reads of an unchanged state must give the same object, or
    // readers would be drawn anew.
    expect(read(HomeSearchSelectors.selectInitDataHomeMap)).toBe(
      read(HomeSearchSelectors.selectInitDataHomeMap),
    );
  }),
);

test(
  'addresses are found page by page and leave with their text, and the callback of a search that a newer one overtakes comes too',
  inWorld(async ({ world }, open) => {
    const { read, ask } = await open();
    const search = (q: string, offset = 0) => ask(HomeSearchActions.getLocationSearchRequest({ q, offset }));
    const names = () => read(HomeSearchSelectors.selectLocationSearchList).map(({ name }) => name);
    world.obstruct('locationSearch', { delay: 300 });
    // `Promise.all` resolves only if both searches call back, the overtaken one too; the names
    // must be those of the second.
    await Promise.all([search('bai'), search('da nang')]);
    expect(names()).toContain('Đà Nẵng');
    expect(names()).toHaveLength(15);
    await search('da nang', 15);
    // Thirty different names after two pages of 15 mean that the second page was appended and
    // repeats none of the first.
    expect(new Set(names()).size).toBe(30);
    world.obstruct('locationSearch', { refuse: 'OUT_OF_ORDER' });
    await expect(search('x')).rejects.toThrow('OUT_OF_ORDER');
    // The refused search was for a new text, so the 30 addresses of the old one must be gone and
    // the flag down.
    expect([names().length, read(HomeSearchSelectors.selectLocationSearchListLoading)]).toEqual([0, false]);
  }),
);
