/*
 * Checks places through GraphQL: how searches page, rank and limit, who sees what is not approved,
 * and what happens to places, visits and personal locations over their life. The tests share one
 * world and keep adding to it, so they compare with counts taken on the spot or use lower bounds.
 * Most cases ask the same question with two tokens, because the answer depends on who asks. Where
 * the API has no means for a step, the test changes or reads the row in the world.
 */
import assert from 'node:assert/strict';
import { PEOPLE } from '../accounts/samples.ts';
import { placeByName } from '../places/data.ts';
import { openWorld, test } from './client.ts';

const { world, ask } = await openWorld();
const tokenOf = (id: number) => world.signIn(id).accessToken;
const { main, partner, official } = PEOPLE;

/**
 * itemId is a number within its table and repeats between tables; id is unique over the whole
 * search.
 */
type Hit = { id: number; itemId: number; tableName: string; distance: number };

/**
 * Fails at once on an error code, so callers deal with results alone. Without a token the search
 * is anonymous.
 */
async function search(filter: string, token?: string) {
  const query = `{ searchPlaces(filter: { ${filter} }) { count data { id itemId tableName distance } } }`;
  const { data, code } = await ask(query, token);
  assert.equal(code, undefined);
  return data.searchPlaces as { count: number; data: Hit[] };
}

test('every search pages without gaps or doubles, also among places that share a number', async () => {
  const here = 'coordinates: { latitude: 16.06, longitude: 108.22 }';
  // Different orders, several with many equal values: places with the same points or price need a
  // fixed order among themselves, or they would move between pages.
  const searches = [
    '',
    `placeSearch: { mode: PLACES, ${here} }`,
    'order: ["createdAt DESC"], placeSearch: { distanceUnlimited: true }',
    'placeSort: { averagePoint: DESC }, placeSearch: { adId: 6 }',
    'placeSort: { minPriceUSD: ASC }, placeSearch: { q: "ca phe" }',
  ];
  for (const each of searches) {
    const { count, data: whole } = await search(`limit: 1000, ${each}`);
    // More than 40 results make at least two pages of 30, and an equal length shows that the limit
    // of 1000 cut nothing off.
    assert.ok(count > 40 && whole.length === count, each);
    assert.equal(new Set(whole.map(({ id }) => id)).size, count);
    const paged: Hit[] = [];
    // The offset is what has been gathered so far: for 70 results it goes 0, 30, 60. Comparing
    // with the whole list then catches gaps, doubles and changes of order.
    while (paged.length < count)
      paged.push(...(await search(`limit: 30, offset: ${paged.length}, ${each}`)).data);
    assert.deepEqual(paged, whole, each);
  }
  const { data } = await search('limit: 1000');
  const twelves = data.filter(({ itemId }) => itemId === 12).map(({ tableName }) => tableName);
  // One number, five different places. The filter keeps the order of the search, so the order of
  // the tables is checked too.
  assert.deepEqual(twelves, ['where', 'food', 'drink', 'stay', 'spa']);
});

test('marks count where they are typed: "phở" finds no "Phố" first', async () => {
  // Hits carry no name, so it is looked up in the table that the hit names. The cast to 'STAY'
  // serves the types; the real key may be any table.
  const first = async (q: string, limit: number) => {
    const { data } = await search(`limit: ${limit}, placeSearch: { mode: PLACES, q: "${q}" }`);
    return data.map(
      ({ tableName, itemId }) => world.places[tableName.toUpperCase() as 'STAY'].need(itemId).name,
    );
  };
  const names = await first('phở', 3);
  assert.ok(names.length === 3 && names.every((name) => name.toLowerCase().includes('phở')), names.join());
  // Without marks the same letters match both words. The limit is wide because being found is what
  // counts here, not the rank.
  assert.ok((await first('pho', 100)).includes('Phố cổ Hội An'));
});

test('searches keep to their limits and order', async () => {
  // Brings prices to one currency: 254,000 in currency 1 becomes 10, while others count as dollars
  // already.
  const dollars = ({ tableName, itemId }: Hit) => {
    const place = world.places[tableName.toUpperCase() as 'STAY'].need(itemId);
    return place.minPrice! / (place.currencyId === 1 ? 25_400 : 1);
  };
  const near = await search(
    `limit: 1000, where: { tableName: stay }, placeSort: { minPriceUSD: DESC }, placeSearch:
      { coordinates: { latitude: 16.06, longitude: 108.22 }, distance: "3", distanceType: "km", maxPrice: 40 }`,
  );
  const prices = near.data.map(dollars);
  // The distance was given as 3 km and comes back in metres. The lower bound on the count keeps
  // the checks with every from passing on an empty list.
  assert.ok(near.count > 5 && near.data.every(({ distance }) => distance <= 3000));
  assert.ok(prices.every((price) => price <= 40));
  // Compared in dollars, since the raw amounts of two currencies would not be in order. toSorted
  // leaves prices as the service gave them.
  assert.deepEqual(
    prices,
    prices.toSorted((a, b) => b - a),
  );
  // Bookmarks belong to somebody, so the same search finds nothing without a token.
  const saved = 'limit: 1000, placeSearch: { mode: PLACES, reviewType: BOOKMARK }';
  assert.equal((await search(saved)).count, 0);
  assert.ok((await search(saved, tokenOf(main))).count > 0);
});

test('what is around a point stays so in every order, and somebody far from all places finds the nearest', async () => {
  // Sorted by points on purpose: the limit around the point has to hold even when distance plays
  // no part in the order.
  const around = (latitude: number, longitude: number, more = '') =>
    search(`limit: 1000, where: { tableName: where }, placeSort: { averagePoint: DESC },
      placeSearch: { mode: PLACES, coordinates: { latitude: ${latitude}, longitude: ${longitude} } ${more} }`);
  // Gives -Infinity for no hits, which is why the count is checked before it below.
  const farthest = ({ data }: { data: Hit[] }) => Math.max(...data.map(({ distance }) => distance));
  const near = await around(16.05, 108.2);
  assert.ok(near.count > 20 && farthest(near) <= 51_000, `${near.count} up to ${farthest(near)} m`);
  assert.ok(farthest(await around(16.05, 108.2, 'distanceUnlimited: true')) > 1_000_000);
  // No place lies anywhere near this point, yet the answer is not empty: the usual radius gives
  // way when it holds nothing.
  assert.ok((await around(-40, -100)).count > 0);
});

test('a place that waits for approval is there for its contributor alone', async () => {
  const { id } = placeByName(world, 'Bờ kè Mân Thái');
  // Takes the count of the first field in the answer, whatever the query is called.
  const count = (answer: any) => Object.values<any>(answer)[0]?.count;
  const lists = [
    `{ getWheres(whereSearch: { userId: ${main}, q: "bo ke" }) { count } }`,
    `{ searchTavuroLocations(filter: { q: "bo ke", includeMyLocationRequested: true }) { count } }`,
  ];
  for (const query of lists) {
    assert.equal(count((await ask(query, tokenOf(main))).data), 1, query);
    assert.equal(count((await ask(query, tokenOf(partner))).data), 0, query);
  }
  // The general search leaves the waiting place out even for its contributor, unlike the two lists
  // above.
  assert.equal((await search('placeSearch: { q: "bo ke" }', tokenOf(main))).count, 0);
  // Ways to reach the place by its id, past any list. To others each must answer as if there were
  // no such place.
  const roads = [
    `{ getLocationsByIdWithType(id: ${id}, filter: { locationType: WHERE }) { where { id } } }`,
    `mutation { createBookmark(input: { whereId: ${id} }) { id } }`,
    `mutation { createPost(post: { postType: REVIEW, tagPostRequest: { whereId: ${id} } }) { id } }`,
    `mutation { createMyLocation(input: { targetPlaceId: ${id}, targetType: WHERE,
      myCoordinates: { latitude: 16.0903, longitude: 108.2497 } }) { id } }`,
  ];
  for (const query of roads) {
    assert.equal((await ask(query, tokenOf(partner))).code, 'OBJECT_NOT_FOUND', query);
    assert.equal((await ask(query, tokenOf(main))).code, undefined, query);
  }
  // Finds the review that main has just written in the loop. The partner may read the post, but
  // its place is blank.
  const review = `{ getPosts(filter: { where: { whereId: ${id} } }) { data { where { id } } } }`;
  assert.equal((await ask(review, tokenOf(partner))).data.getPosts.data[0].where, null);
});

/**
 * Shared by the tests below. The point is fixed; the type of place and its name come with fields.
 */
const create = (fields: string, token: string) =>
  ask(
    `mutation { createLocations(input: { latitude: 16.05, longitude: 108.2, ${fields} })
      { food { id location { id adId } } personalLocation { id location { id } } } }`,
    token,
  );

test('an accepted place stays as it is while a change waits, and stays for all when it is deleted', async () => {
  const token = tokenOf(main);
  const { data } = await create(
    'checkInLocationType: FOOD, name: " Bún mới ", typeOfFood: ["RESTAURANT", "BUFFET"]',
    token,
  );
  const { id, location } = data.createLocations.food;
  const place = world.places.FOOD.need(id);
  // The name is trimmed, the types are joined with a comma, and the province comes from the
  // coordinates, as the input named none.
  assert.deepEqual([place.name, place.types, location.adId], ['Bún mới', 'RESTAURANT,BUFFET', 6]);

  const update = (name: string, by = token, locationId = location.id) =>
    ask(
      `mutation { updateLocationCheckIn(id: ${id}, input:
        { locationId: ${locationId}, checkInLocationType: FOOD, name: "${name}" }) { food { id } } }`,
      by,
    );
  assert.equal((await update('Của tôi', tokenOf(partner))).code, 'PERMISSION_DENIED');
  // The place and its location must belong together; the neighbouring location id is refused even
  // for the owner.
  assert.equal((await update('Nhầm chỗ', token, location.id - 1)).code, 'OBJECT_NOT_FOUND');
  // Not accepted yet, so the change goes straight into the place.
  await update('Bún cũ');
  assert.equal(place.name, 'Bún cũ');

  // Stands in for an approval. From now on a change waits as a request beside the place.
  place.verifyStatus = 'ACCEPTED';
  await update('Bún khác');
  const read = async (by: string) => {
    const fields = 'name isLocationRequest locationRequest { name }';
    const query = `{ getLocationsByIdWithType(id: ${id}, filter: { locationType: FOOD }) { food { ${fields} } } }`;
    const { name, isLocationRequest, locationRequest } = (await ask(query, by)).data.getLocationsByIdWithType
      .food;
    return [name, isLocationRequest, locationRequest?.name];
  };
  // The old name is valid for both; the owner alone sees that a change is waiting and what it
  // says.
  assert.deepEqual(await read(token), ['Bún cũ', true, 'Bún khác']);
  assert.deepEqual(await read(tokenOf(partner)), ['Bún cũ', false, undefined]);

  const remove = (by: string) =>
    ask(`mutation { deleteLocationWithType(input: { foodId: ${id} }) { adminProfile { id } } }`, by);
  assert.equal((await remove(tokenOf(partner))).code, 'PERMISSION_DENIED');
  // Deleting an accepted place hands it to the official account instead of removing it. The
  // waiting change goes with that, and the former owner has no more rights to it, as the second
  // attempt shows.
  assert.equal((await remove(token)).data.deleteLocationWithType.adminProfile.id, official);
  assert.deepEqual(await read(token), ['Bún cũ', false, undefined]);
  assert.equal((await remove(token)).code, 'PERMISSION_DENIED');
});

test('a place is open around the clock only where somebody has said so', async () => {
  const isAlwaysOpen = async (fields: string) => {
    // No comma is needed before fields: GraphQL reads commas as blanks, so nothing at all may
    // follow the name as well.
    const made = await create(`checkInLocationType: FOOD, name: "Bún đêm" ${fields}`, tokenOf(main));
    const { id } = made.data.createLocations.food;
    const query = `{ getLocationsByIdWithType(id: ${id}, filter: { locationType: FOOD }) { food { open247 } } }`;
    return !!(await ask(query, tokenOf(main))).data.getLocationsByIdWithType.food.open247;
  };
  assert.equal(await isAlwaysOpen('open247: true'), true);
  assert.equal(await isAlwaysOpen('openAt: "07:00", closeAt: "22:00"'), false);
  // Unknown hours must not be shown as open around the clock.
  assert.equal(await isAlwaysOpen(''), false);
});

test('a personal location is nobody else’s', async () => {
  const list = async (by: string) => {
    const query = `{ getPersonalLocations(personalLocationSearch: { userId: ${main} }) { data { id } } }`;
    return (await ask(query, by)).data.getPersonalLocations.data.map(({ id }: Hit) => id);
  };
  const { data } = await create('checkInLocationType: PERSONAL_LOCATION, name: "Nhà ngoại"', tokenOf(main));
  const { id, location } = data.createLocations.personalLocation;
  assert.ok((await list(tokenOf(main))).includes(id));
  // The partner gets an empty list and no error. Changes below answer that the location does not
  // exist, not that permission is missing, so its existence is not given away.
  assert.deepEqual(await list(tokenOf(partner)), []);
  const changes = [
    `deleteLocationWithType(input: { personalLocationId: ${id} }) { adminProfile { id } }`,
    `updateLocationCheckIn(id: ${id}, input: { locationId: ${location.id}, name: "a",
      checkInLocationType: PERSONAL_LOCATION }) { personalLocation { id } }`,
  ];
  for (const change of changes)
    assert.equal((await ask(`mutation { ${change} }`, tokenOf(partner))).code, 'OBJECT_NOT_FOUND');
});

test('a visit needs the visitor to be there, counts once, and is theirs to hide and delete', async () => {
  const token = tokenOf(partner);
  const { id, location } = placeByName(world, 'Cầu Rồng');
  // Just the latitude varies. A thousandth of a degree is about 111 m, so 0.001 is near enough to
  // the place and 0.01, about 1.1 km, is too far.
  const visit = (latitude: number) =>
    ask(
      `mutation { createMyLocation(input: { targetPlaceId: ${id}, targetType: WHERE, accessType: PRIVATE,
        myCoordinates: { latitude: ${latitude}, longitude: ${location.longitude} } }) { id } }`,
      token,
    );
  const counts = async (by: string) => {
    const query = `{ getMyLocationCounterByUserId(userId: ${partner}) { all }
      getMyLocations(filter: { where: { userId: ${partner} } }) { count } }`;
    const { getMyLocationCounterByUserId: counter, getMyLocations: list } = (await ask(query, by)).data;
    // The counter and the list are separate queries and must agree for whoever asks, private
    // visits included.
    assert.equal(counter.all, list.count);
    return list.count;
  };
  const before = await counts(token);
  assert.equal((await visit(location.latitude! + 0.01)).code, 'LIMIT_DISTANCE_SIZE');
  const first = (await visit(location.latitude! + 0.001)).data.createMyLocation;
  // A second visit gives back the first one, so the count rises by one. As it is private, main
  // still sees the number from before.
  assert.deepEqual((await visit(location.latitude!)).data.createMyLocation, first);
  assert.deepEqual([await counts(token), await counts(tokenOf(main))], [before + 1, before]);

  const remove = `mutation { deleteMyLocation(id: ${first.id}) }`;
  assert.equal((await ask(remove, tokenOf(main))).code, 'PERMISSION_DENIED');
  await ask(remove, token);
  assert.equal(await counts(token), before);
});

test('a point has an address on land, and a way leads to it', async () => {
  const namesAt = async (latitude: number, longitude: number) => {
    const query = `{ getLocationInfo(filter: { coordinates: { latitude: ${latitude}, longitude: ${longitude} } })
      { address_components { long_name } } }`;
    const [exact] = (await ask(query)).data.getLocationInfo;
    return exact?.address_components.map(({ long_name: name }: { long_name: string }) => name);
  };
  const street = ['Võ Nguyên Giáp', 'Phước Mỹ', 'Sơn Trà', 'Đà Nẵng', 'Việt Nam'];
  // The parts run from the street up to the country. The point in the next check lies at sea and
  // has no address at all.
  assert.deepEqual(await namesAt(16.0617, 108.247), street);
  assert.equal(await namesAt(12, 114), undefined);

  const query = `{ getDirection(filter: { origin: "38.5,-120.2", destination: "38.5,-120.2" })
    { data { overview_polyline { points } } } }`;
  const [{ overview_polyline: line }] = (await ask(query)).data.getDirection.data;
  // Start and end are the same, so the line holds one point followed by steps of zero, and a zero
  // is written as a question mark in this encoding.
  assert.match(line.points, /^_p~iF~ps\|U\?+$/);
});
