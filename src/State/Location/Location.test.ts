/*
 * Checks the helpers that tell a place's kind, pin, card and texts, and one case of the reducer.
 * Most tests are tables with the input first and the expected result last. The records hold only
 * the fields that a case needs, hence the casts.
 */
import { setLocale } from '@/Locales';
import {
  checkIsMainLocationFromKeyId,
  formatDataMyLocation,
  formatDistance,
  formatToLocationCard,
  getFinalAddress,
  getKeyLocation,
  getKeyLocationType,
  getLocationMarker,
  getTypeOfLocation,
  LocationActions,
  LocationReducer,
} from '.';

// The columns are the record, its kind, its kind judged by ids alone, and the id found. With
// several ids a fixed order decides, not the order of the keys: WHERE comes before FOOD, and STAY
// before SPA. A held `drink` without `drinkId` counts only for the first helper, and so does an id
// of 0; the second falls back to WHERE.
test.each([
  [{ foodId: 4, whereId: 3 }, 'WHERE', 'WHERE', 3],
  [{ spaId: 5, stayId: 6 }, 'STAY', 'STAY', 6],
  [{ drink: { id: 7 } }, 'DRINK', 'WHERE', undefined],
  [{ food: {}, drinkId: null, spa: null }, 'WHERE', 'WHERE', undefined],
  [{ foodId: 0 }, 'FOOD', 'WHERE', undefined],
  [undefined, 'WHERE', 'WHERE', undefined],
])('%j is of the kind %s, by its ids alone %s with the id %s', (record, kind, kindById, id) => {
  expect(getKeyLocationType(record).locationType).toBe(kind);
  expect(getKeyLocation(record as never).locationType).toBe(kindById);
  expect(checkIsMainLocationFromKeyId(record as never)).toBe(id);
});

// Saved wins over visited, as the WHERE row shows. The name 'constructor' is inherited by plain
// objects, so a bare lookup in a table of pins would find a function instead of falling back to
// 'pin_where'.
test.each([
  ['SPA', true, true, 'pin_spa'],
  ['PERSONAL_LOCATION', false, true, 'pin_user_visited'],
  ['WHERE', true, true, 'pin_where_bookmarked'],
  ['TOUR', false, false, 'pin_where'],
  ['constructor', false, false, 'pin_where'],
])('the pin of %s, saved %s, visited %s, is %s', (locationType, isBookmarked, isVisited, uri) => {
  expect(getLocationMarker({ locationType, isBookmarked, isVisited })).toEqual({ uri });
});

test('a card shows the place and carries the id of the record that holds it', () => {
  // The holder below has no `foodId`, so the card must take 8 from the place itself, while `id`
  // stays 50.
  const place = { id: 8, name: 'Phở', bookmarks: [{ id: 1 }], mediaContents: [{ urlBackground: 'a' }] };
  expect(formatToLocationCard({ id: 50, food: place } as never, 2)).toMatchObject({
    id: 50,
    foodId: 8,
    locationType: 'FOOD',
    indexAnimation: 2,
    name: 'Phở',
    picture: 'a',
    isSaved: true,
    isVisited: false,
  });
});

test('visited places come in groups by kind and count as visited', () => {
  // The third visit names no place and therefore lands in `where`.
  const groups = formatDataMyLocation([{ id: 1, spaId: 5 }, { id: 2, foodId: 6 }, { id: 3 }]);
  const ids = Object.entries(groups).map(([name, { listLocation }]) => [
    name,
    listLocation.map(({ id }) => id),
  ]);
  expect(Object.fromEntries(ids)).toEqual({
    all: [1, 2, 3],
    where: [3],
    drink: [],
    food: [2],
    stay: [],
    spa: [1],
  });
  // None of these visits has `myLocations`, so the flag can only come from the grouping itself.
  expect(groups.all.listLocation.every(({ isVisited }) => isVisited)).toBe(true);
  expect(formatDataMyLocation(null).all).toEqual({ listLocation: [], count: 0 });
});

// The blank ward leaves no stray comma, the space after the country is trimmed, and house number
// and street are joined by a space alone.
test('an address leaves out what is empty', () => {
  const address = {
    houseNumber: '12',
    street: 'Main St',
    ward: ' ',
    district: 'District 1',
    country: 'Viet Nam ',
  };
  expect(getFinalAddress(address)).toBe('12 Main St, District 1, Viet Nam');
  expect(getFinalAddress({ street: ' Main St' })).toBe('Main St');
  expect(getFinalAddress(null)).toBe('');
});

// Kilometres begin at exactly 1000 metres, and both units keep at most one decimal, without a
// trailing zero: 1234 gives 1.2km, but 1000 gives 1km.
test.each([
  [350, '350m'],
  [950.25, '950.3m'],
  [1000, '1km'],
  [1234, '1.2km'],
  [1_250_000, '1250km'],
  [undefined, ''],
])('%s metres read %s', (metres, text) => {
  expect(formatDistance(metres)).toBe(text);
});

// The names come from the texts of the current locale, so it is set first. Types that belong to
// another kind are ignored: a STAY with `typeOfFood` gives an empty text.
test('the types of a place are named in the language of the user', () => {
  setLocale('en');
  expect(getTypeOfLocation({ locationType: 'FOOD', typeOfFood: 'RESTAURANT,BUFFET' })).toBe(
    'Restaurant, Buffet',
  );
  expect(getTypeOfLocation({ locationType: 'STAY', typeOfFood: 'RESTAURANT' })).toBe('');
});

test('a table of suggestions that was stored without a kind takes its answer', () => {
  // The stored table has WHERE but no SPA, so the reducer must create that level before it can
  // file the list under id 1, and must leave WHERE alone.
  const held = { ...LocationReducer(undefined, { type: 'start' }), topSuggestionLocationJson: { WHERE: {} } };
  const data = { locationList: [{ id: 2 }], locationJson: {} };
  const answer = LocationActions.getTopSuggestionLocationSuccess({ type: 'SPA', id: 1, data } as never);
  expect(LocationReducer(held as never, answer).topSuggestionLocationJson).toEqual({
    WHERE: {},
    SPA: { 1: [{ id: 2 }] },
  });
});
