/*
 * Tests the state behind the page of a region: its sections, weather, map markers and suggested
 * places. Most of the tests run in a world made by `inWorld`, where a phone sends requests with
 * `ask` and looks at the state with `read`. `world.obstruct` makes a server call fail or come
 * late, which brings out what happens when answers are lost or overtake each other. The last test
 * calls the weather formatter directly.
 */
import type { ServerWeather } from '@/Services/rest/weather';

import { EventSelectors } from '../Event';
import { LocationStoreSelectors } from '../LocationStore';
import { PlanSelectors } from '../Plan';
import { PostSelectors } from '../Post';
import { SpaActions, SpaSelectors } from '../Spa';
import { StoreActions, StoreSelectors } from '../Store';
import { inWorld, type Phone } from '../testWorld';
import { TransportSelectors } from '../Transport';
import { HomeMapRegionActions as A, HomeMapRegionSelectors as S } from '.';
import { formatWeatherData } from './formatters';

/**
 * The end date is fixed, so the default start gives three days, 5 to 7 March, and a later start
 * fewer.
 */
const weatherOf = (adId: number, startDate = '2026-03-05') =>
  A.getWeatherDataRequest({ adId, latitude: 16, longitude: 108, startDate, endDate: '2026-03-07' });

/** What each section of a region's page draws first. */
const sectionsOf = ({ read }: Phone, adId: number) => {
  const { where, stay, food, drink, plan, transport, goods, note } = read(S.selectRegionData(adId));
  // These four selectors give entries, whose records are then looked up in their own stores. A
  // missing spa or post shows up as `undefined`, while a missing plan, event, transport or store
  // throws at its `!`.
  const [spa] = read(SpaSelectors.selectSpaList(adId));
  const [post] = read(S.selectFascinatingExperienceListByAdId(adId));
  const [event] = read(S.selectTopEventFestival(adId));
  const [store] = read(StoreSelectors.selectStoreList(adId));
  return {
    where: where?.[0]?.picture,
    stay: stay?.[0]?.picture,
    food: food?.[0]?.picture,
    drink: drink?.[0]?.picture,
    spa: read(LocationStoreSelectors.selectSpa(spa?.id))?.picture,
    post: read(PostSelectors.selectPostById(post?.id))?.content,
    plan: read(PlanSelectors.selectPlanById(plan![0]!.id)).picture,
    event: read(EventSelectors.selectEvent(event!.id)).picture,
    transport: read(TransportSelectors.selectTransport(transport![0]!.id)).picture,
    store: read(StoreSelectors.selectStore(store!.id)).picture,
    goods: goods?.[0]?.picture,
    weather: read(S.selectRegionWeatherData(adId))[2]?.image,
    note,
  };
};

test(
  'the best known provinces fill every section of their page, and each top list leads to its places',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    for (const name of ['Đà Nẵng', 'Hà Nội', 'Thừa Thiên Huế', 'Quảng Nam', 'Thành phố Hồ Chí Minh']) {
      const adId = world.regions.find((region) => region.name === name)!.id;
      // The sections come from separate requests, so all five must have ended before the page is
      // looked at.
      await Promise.all([
        phone.ask(A.getRegionDataByAdCodeRequest({ adId, provinceName: name })),
        phone.ask(weatherOf(adId)),
        phone.ask(SpaActions.getSpaListRequest({ adId })),
        phone.ask(StoreActions.getStoreListRequest({ adId })),
        phone.ask(A.getFascinatingExperienceByAdIdRequest({ adId })),
      ]);
      // Keeps the sections that have no text to show. The name of the province is compared along
      // with them only so that a failure tells which one it was.
      const empty = Object.entries(sectionsOf(phone, adId)).filter(([, shown]) => typeof shown !== 'string');
      expect([name, empty]).toEqual([name, []]);

      const { topList, topListDescription } = phone.read(S.selectTopDataByLocationType(adId, 'FOOD'));
      expect(topListDescription).toBeTruthy();
      // Leaving out the first top list must give the rest in unchanged order.
      expect(phone.read(S.selectAnotherTopData(adId, 'FOOD', topList[0]!.id))).toEqual(topList.slice(1));
      // Follows the whole chain: a top list leads to entries, each entry to a record in the
      // location store, and that record must bear the name the world has for its `foodId`.
      for (const { id } of topList)
        for (const entry of phone.read(S.selectTopDetailById(id)))
          expect(phone.read(LocationStoreSelectors.selectLocationFromStore(entry))).toMatchObject({
            name: world.places.FOOD.need(entry.foodId!).name,
            picture: expect.any(String),
          });
    }
  }),
);

test(
  'what has failed leaves what was there, and says so; regions do not get into each other’s way',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    await phone.ask(weatherOf(6));
    const rows = phone.read(S.selectRegionWeatherData(6));
    // Both ends of the range count: 5 to 7 March is three rows.
    expect(rows.map(({ name }) => name)).toEqual(['2026-03-05', '2026-03-06', '2026-03-07']);
    world.obstruct('GET /weather/forecast', { refuse: 'OUT_OF_ORDER' });
    await expect(phone.ask(weatherOf(6, '2026-03-06'))).rejects.toThrow('OUT_OF_ORDER');
    // `toBe` asks for the same array, not an equal one: a failed request must not even rebuild the
    // rows.
    expect(phone.read(S.selectRegionWeatherData(6))).toBe(rows);
    expect(phone.read(S.selectWeatherLoading(6))).toBe(false);

    // Region 6 is asked first but held up, so region 4 ends while 6 is still loading. A flag
    // shared by the regions could not give `[false, true]`.
    world.obstruct('getAreaTopByCode', { delay: 300 });
    const slow = phone.ask(A.getRegionDataByAdCodeRequest({ adId: 6, provinceName: 'Đà Nẵng' }));
    await phone.ask(A.getRegionDataByAdCodeRequest({ adId: 4, provinceName: 'Hà Nội' }));
    expect([4, 6].map((adId) => phone.read(S.selectRegionLoading(adId)))).toEqual([false, true]);
    await slow;
    const region = phone.read(S.selectRegionData(6));
    expect(region.where!.length).toBeGreaterThan(3);
    // No region has the id 999. The refusal must reach the caller and leave region 6 as the same
    // object.
    await expect(phone.ask(A.getRegionDataByAdCodeRequest({ adId: 999 }))).rejects.toThrow(
      'OBJECT_NOT_FOUND',
    );
    expect(phone.read(S.selectRegionData(6))).toBe(region);
  }),
);

test(
  'the markers of a map: moving it adds to them, another filter replaces them, however its first answer was lost',
  inWorld(async ({ world }, open) => {
    // Opened as user 1, whose bookmarks are compared further down.
    const phone = await open(1);
    // `more` is spread last, so `{ distance: '90000' }` replaces the default of `'3000'`.
    const ask = (tableName: 'where' | 'food', more: object = {}, isRefresh = false) => {
      const coordinates = { latitude: 16.06, longitude: 108.22 };
      const placeSearch = { adId: 6, mode: 'PLACES', coordinates, distance: '3000', ...more } as const;
      return phone.ask(
        A.getMapLocationsRequest({ isRefresh, filter: { where: { tableName }, placeSearch } }),
      );
    };
    const read = (mapLocationType: 'where' | 'food', showTop = false) =>
      phone.read(S.selectMapLocationsByAdId({ adId: 6, mapLocationType, showTop }));

    await Promise.all([ask('where', {}, true), ask('food', {}, true)]);
    const near = read('where');
    // Without `isRefresh` the wider search adds to the markers already there.
    await ask('where', { distance: '90000' });
    // The earlier markers keep their places at the head of the list.
    expect(read('where').slice(0, near.length)).toEqual(near);
    // The wider circle takes in the smaller one, so the same places can come again; a set of ids
    // as large as the list shows that none is held twice.
    expect(new Set(read('where').map(({ id }) => id)).size).toBe(read('where').length);
    expect(read('where').length).toBeGreaterThan(near.length);
    const food = read('food');

    const saved = { reviewType: 'BOOKMARK', distance: '90000' };
    world.obstruct('searchPlaces', { refuse: 'OUT_OF_ORDER' });
    // The refresh that should have replaced the markers is lost, so those of the old filter are
    // still around when the next requests start.
    await expect(ask('where', saved, true)).rejects.toThrow('OUT_OF_ORDER');
    world.obstruct('searchPlaces', { delay: 300 });
    // A refresh and a plain request for the same filter run together, with a delay in play.
    // Whichever answer comes first, no marker of the old filter may survive.
    await Promise.all([ask('where', saved, true), ask('where', saved)]);
    const ids = world.bookmarks.where(({ userId }) => userId === 1).map(({ whereId }) => whereId);
    // Without this check an empty list would pass the next one.
    expect(read('where').length).toBeGreaterThan(0);
    // Reads from right to left: every marker shown must be among the user's bookmarks. One left
    // over from the old filter and not bookmarked would fail here.
    expect(ids).toEqual(expect.arrayContaining(read('where').map(({ id }) => id)));
    expect(read('food')).toBe(food);

    await phone.ask(A.getTopLocationsRequest({ filter: { id: 6 } }));
    // The top places are held apart from the plain markers: ten of them arrive, and the food list
    // stays the same array.
    expect(read('food', true)).toHaveLength(10);
    expect(read('food')).toBe(food);
  }),
);

test(
  'suggested places come page by page in the order chosen, each kind in a list of its own',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    const ask = (locationType: 'DRINK' | 'FOOD', offset = 0) =>
      phone.ask(
        A.getSuggestionLocationsRequest({
          adId: 6,
          locationType,
          offset,
          filter: { maxPrice: 10 },
          order: { filterBy: 'minPriceUSD', value: 'ASC' },
        }),
      );
    // Gives the prices in the order of the list, unsorted, so that the order itself can be
    // checked.
    const prices = (kind: 'DRINK' | 'FOOD') =>
      phone
        .read(S.selectSuggestionLocation(6, kind))
        .map((entry) => phone.read(LocationStoreSelectors.selectLocationFromStore(entry)).minPrice!);

    world.obstruct('searchPlaces', { delay: 300 });
    // Both kinds are under way at once, so an answer put into the wrong list would show.
    await Promise.all([ask('DRINK'), ask('FOOD')]);
    expect([prices('DRINK').length, phone.read(S.selectSuggestionLocationLoading(6, 'DRINK'))]).toEqual([
      30,
      false,
    ]);
    // The number of entries held serves as the next offset: 30 after the first page. Each page has
    // to bring new entries, or the loop would not end.
    while (prices('DRINK').length < phone.read(S.selectSuggestionLocationCount(6, 'DRINK')))
      await ask('DRINK', prices('DRINK').length);
    // More than 40 entries cannot come from one page of 30, so the order below is also checked
    // across a page boundary.
    expect(prices('DRINK').length).toBeGreaterThan(40);
    // `toSorted` returns a copy, so the prices are compared with their ascending order and not
    // with themselves.
    for (const kind of ['DRINK', 'FOOD'] as const)
      expect(prices(kind)).toEqual(prices(kind).toSorted((a, b) => a - b));
  }),
);

test('an unknown kind of weather costs a day its picture only, a missing unit itself only', () => {
  // Code 7 has no title or picture, 95 has both. The units name none for the lowest temperature,
  // yet `24 °C` is expected: it shares the unit of the highest.
  const answer: ServerWeather = {
    daily: {
      time: ['2026-03-05', '2026-03-06'],
      weathercode: [7, 95],
      apparent_temperature_max: [31.2, 30],
      apparent_temperature_min: [24, 23.5],
      windspeed_10m_max: [9, 12.1],
    },
    daily_units: { apparent_temperature_max: '°C', windspeed_10m_max: 'km/h' },
  };
  expect(formatWeatherData(answer)).toEqual([
    { name: '2026-03-05', temperatureMax: '31.2 °C', temperatureMin: '24 °C', windSpeed: '9 km/h' },
    {
      name: '2026-03-06',
      temperatureMax: '30 °C',
      temperatureMin: '23.5 °C',
      windSpeed: '12.1 km/h',
      title: 'weather.thunderstorm.slight',
      image: 'weather_thunderstorm_slight',
    },
  ]);
  // With no units at all the numbers stand alone, with no space left behind them.
  const [bare] = formatWeatherData({ ...answer, daily_units: {} });
  expect(bare).toMatchObject({ temperatureMax: '31.2', temperatureMin: '24', windSpeed: '9' });
  // A missing value becomes a dash without a unit, and the temperature of the same day is not
  // affected. The wind list is shorter than the days, but only the first row is looked at.
  const [unknown] = formatWeatherData({ ...answer, daily: { ...answer.daily, windspeed_10m_max: [null] } });
  expect(unknown).toMatchObject({ temperatureMax: '31.2 °C', windSpeed: '–' });
});
