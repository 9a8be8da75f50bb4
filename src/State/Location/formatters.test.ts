/*
 * Checks the pure formatters that turn server answers into place records, list entries and map
 * points, with small hand-made inputs and no store or network. Most cases share one place with id
 * 8 and spread it under different kinds, so a mix-up between equal ids of two kinds would show.
 * Nearly all expectations match partially, so further fields on a record do not break them.
 */
import { setLocale } from '@/Locales';
import { Images } from '@/Themes/images';

import { formatLocationDetail } from './detail';
import { formatJsonTopLocation, formatMapLocations } from './mapPoints';
import { formatLocationBookmark, formatLocationFromSearchPlaces } from './placeLists';
import { formatLocationSearch } from './searchItems';
import { formatTopSuggestionLocation } from './suggestions';

const place = { id: 8, name: 'Phở Thìn', mediaContents: [], location: { latitude: 21, longitude: 105 } };
const address = { province: 'Hà Nội', country: 'Việt Nam', userAddress: 'đầu ngõ 13' };

beforeAll(() => setLocale('en'));

test('a list keeps entries, the places stand by kind and id; what has lost its place says so', () => {
  // The first hit has a null place, and the other two hold id 8 under different kinds. If the
  // tables were keyed by id alone, the last would overwrite the one before it.
  const hits = [
    { id: 70, name: 'gone', distance: 1, food: null },
    { id: 71, name: 'Phở Thìn 13', distance: 350, food: { ...place, bookmarks: [{ id: 3 }] } },
    { id: 72, name: 'Phố cổ', distance: 900, where: { ...place, currencyId: 2 } },
  ];
  const { locationList, locationJson } = formatLocationFromSearchPlaces(hits as never);
  // The gone entry still takes position 0, so the next two get 1 and 2.
  expect(locationList).toMatchObject([
    { id: 70, isGone: true },
    { id: 71, foodId: 8, indexAnimation: 1, distance: 350 },
    { id: 72, whereId: 8, indexAnimation: 2, distance: 900 },
  ]);
  // The name is the hit's "Phở Thìn 13", not the place's own "Phở Thìn", because what the holder
  // knows is spread over the record last. One bookmark is enough for `isSaved`. SPA is an empty
  // table rather than missing, since each main kind gets its table up front.
  expect(locationJson).toMatchObject({
    FOOD: {
      8: {
        id: 8,
        foodId: 8,
        name: 'Phở Thìn 13',
        picture: Images.task_image_default,
        aspectRatio: 1,
        isSaved: true,
      },
    },
    WHERE: { 8: { whereId: 8, currencyId: 2, isSaved: false } },
    SPA: {},
  });
  expect(formatLocationBookmark(null).locationJson.DRINK).toEqual({});
});

// Being open around the clock wins over a given opening hour, and an opening hour without a
// closing one gives no text. The word joiner and no-break space after the dash keep it on one line
// with the closing hour.
test.each([
  ['ACCEPTED', { open247: true, openAt: '07:00' }, 'Hà Nội, Việt Nam', '24/7'],
  ['REQUESTED', { openAt: '07:00', closeAt: '22:00' }, 'đầu ngõ 13', '07:00 -\u2060\u00A022:00'],
  ['EDIT_REQUESTED', { openAt: '07:00' }, 'đầu ngõ 13', ''],
])('a place that is %s with the hours %j is at "%s", open "%s"', (verifyStatus, hours, at, textTime) => {
  const given = { ...place, ...hours, verifyStatus, location: address, bookmarks: [], typeOfFood: 'BUFFET' };
  expect(formatLocationDetail(given as never, 'FOOD')).toMatchObject({
    address: at,
    textTime,
    foodId: 8,
    typeOfFood: 'BUFFET',
    locationRequest: { verifyStatus: 'EDIT_REQUESTED', name: '', mediaContents: [], textTime: '' },
  });
});

test('a listed place says nothing of what lists leave out', () => {
  // Absent is not the same as false here: `not.toHaveProperty` also fails for a key that is
  // present with undefined. A record is the sum of what lists and detail have told, so a false
  // would claim something the list never said.
  const listed = formatLocationDetail(place as never, 'SPA');
  expect(listed.spaId).toBe(8);
  for (const name of [
    'mediaContents',
    'isSaved',
    'isVisited',
    'myRankingPoint',
    'locationRequest',
    'blocked',
  ])
    expect(listed).not.toHaveProperty(name);
});

test('a hit to pick shows the official address once its place is accepted', () => {
  const food = { id: 8, verifyStatus: 'ACCEPTED', location: { id: 1, userAddress: 'đầu ngõ 13' } };
  // The official parts stand on the hit and the user's own wording on the place inside it. Only
  // the status decides which is shown, and a null status counts as not accepted.
  const hits = [
    { id: 71, name: 'A', ...address, food },
    { id: 72, name: 'B', ...address, stay: { ...food, verifyStatus: null } },
  ];
  const [accepted, unchecked] = formatLocationSearch(hits as never);
  expect(accepted).toMatchObject({
    id: 71,
    foodId: 8,
    locationType: 'FOOD',
    address: 'Hà Nội, Việt Nam',
    verifyStatus: 'ACCEPTED',
  });
  expect(unchecked).toMatchObject({ stayId: 8, address: 'đầu ngõ 13' });
  expect(unchecked).not.toHaveProperty('verifyStatus');
});

test('points of different kinds stay apart; a region is no place', () => {
  const points = [
    { id: 1, itemId: 12, tableName: 'where', name: 'A' },
    { id: 2, itemId: 12, tableName: 'food', name: null },
    { id: 3, itemId: null, tableName: 'administrativedivisions', name: 'Hà Nội' },
  ];
  // Both places have item id 12, so only the kind in `cacheId` separates them. The region has no
  // `itemId` and drops out.
  expect(formatMapLocations(points as never)).toMatchObject([
    { cacheId: 'WHERE-12', id: 12, whereId: 12 },
    { cacheId: 'FOOD-12', id: 12, foodId: 12, name: '' },
  ]);
  // Lists that were not given come out empty, and null coordinates do not throw.
  expect(formatJsonTopLocation({ stay: [{ id: 5, name: 'S', coordinates: null }] })).toMatchObject({
    topStay: [{ id: 5, stayId: 5, locationType: 'STAY' }],
    topFood: [],
  });
});

test('places like another one: that one stands among the records, not in the list', () => {
  const places = [4, 5, 6].map((id) => ({ id, name: `${id}`, isBookmarked: id === 6 }));
  // The id of the place in question comes as text while the places carry numbers, and it must
  // still be recognised.
  const { locationJson, locationList } = formatTopSuggestionLocation(places as never, 'DRINK', '5');
  expect(Object.keys(locationJson)).toEqual(['4', '5', '6']);
  expect(locationJson[6]).toMatchObject({ drinkId: 6, isSaved: true });
  // Positions are counted before place 5 is taken out, hence 0 and 2 with a gap.
  expect(locationList).toEqual([
    { id: 4, indexAnimation: 0 },
    { id: 6, indexAnimation: 2 },
  ]);
});
