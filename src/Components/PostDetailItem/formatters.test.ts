/*
 * Tests the helpers that sort a post's places, filter its reaction counts and prepare a shared
 * map. The cases fix the order of ids, the choice of a kind, and what comes out for missing or odd
 * input.
 */
import { formatReactionStatistic, getLocationIdFromContentAndTag } from './formatters';
import { formatDataMyMap, type MyMapMetadata } from './myMap';

const none = { where: [], food: [], drink: [], stay: [], spa: [] };

// The flag speaks of the text alone: foodId 3 as the location fills food but leaves it false. With
// foodId 3 and whereId 2 on one location only where gets an id, as WHERE comes first in the order
// of kinds.
test.each([
  [
    'the text first, then the place of the post',
    'Ăn ở &[Bún bò Bà Lan](foodId:12) rồi qua &[Cầu Rồng](whereId:7)!',
    { whereId: 9 },
    { ...none, food: [12], where: [7, 9], hasLocationInContent: true },
  ],
  ['no text', undefined, { foodId: 3 }, { ...none, food: [3], hasLocationInContent: false }],
  [
    'a post about two kinds',
    '',
    { foodId: 3, whereId: 2 },
    { ...none, where: [2], hasLocationInContent: false },
  ],
  ['people are no places', '@[An](userId:5)', undefined, { ...none, hasLocationInContent: false }],
  [
    'ids that are no numbers',
    '&[A](7) &[B](whereId:x) &[C](whereId:)',
    undefined,
    { ...none, hasLocationInContent: false },
  ],
])('the places of a post: %s', (_name, content, location, expected) =>
  expect(getLocationIdFromContentAndTag(content, location)).toEqual(expected),
);

test('the statistic leaves out what nobody gave', () => {
  const [like, haha] = [
    { emoticonType: 'LIKE' as const, count: 3 },
    { emoticonType: 'HAHA' as const, count: 1 },
  ];
  expect(formatReactionStatistic([like, { emoticonType: 'LOVE', count: 0 }, haha])).toEqual([like, haha]);
  expect(formatReactionStatistic(undefined)).toEqual([]);
});

test('a shared map: places by kind, with the counters of its writer', () => {
  // 'constructor' is a name that plain objects inherit, so a lookup by type must not mistake it
  // for a kind; the place stays in all, and its stayId still counts.
  const [where, food, odd] = [
    { locationType: 'WHERE', whereId: 1 },
    { locationType: 'FOOD', foodId: 2 },
    { locationType: 'constructor', stayId: 3 },
  ];
  const myLocationCounter = { all: 3, where: 1, countCountry: 2 };
  const { dataApi, dataMap } = formatDataMyMap({ hadCameLocations: [where, food, odd], myLocationCounter });
  expect(dataApi).toEqual({ where: [1], food: [2], stay: [3], drink: [], spa: [] });
  expect(dataMap).toMatchObject({ all: [where, food, odd], food: [food], countAll: 3, countCountry: 2 });

  // The cast lets a null through that the type forbids; it must give empty lists and zeros.
  const empty = formatDataMyMap({ hadCameLocations: null } as unknown as MyMapMetadata);
  expect(empty).toMatchObject({ dataApi: none, dataMap: { all: [], countSpa: 0 } });
});
