/*
 * Opens two maps at once, one from a post and one shared, and checks that each keeps its own
 * places under its own input. It also checks the order of places, the keys of rows, the shared
 * location store and a refused map.
 */
import { KeyExtractor } from '@/Constants/lists';

import { LocationStoreSelectors } from '../LocationStore';
import { inWorld } from '../testWorld';
import { ExperienceMapActions as A, ExperienceMapSelectors as S } from '.';

test(
  'maps that are open above each other keep their own places, also when one is refused',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    // Place 9999 is not among the expected names: an id without a place is left out, not an error.
    // The order 3, 1 must survive.
    const ofPost = { where: [3, 1], food: [2], stay: [9999] };
    const shared = { where: [1], drink: [1, 2], spa: [1] };
    const names = (input: object) => phone.read(S.selectExpMapList(input)).map(({ name }) => name);
    const { WHERE, DRINK, FOOD, SPA } = world.places;

    // The delay makes the two requests overlap.
    world.obstruct('getPlacesByIds', { delay: 200 });
    await Promise.all([
      phone.ask(A.getPlacesByIdRequest({ input: ofPost })),
      phone.ask(A.getLocationInShareMapRequest({ input: shared })),
    ]);
    expect(names(ofPost)).toEqual([WHERE.need(3), WHERE.need(1), FOOD.need(2)].map(({ name }) => name));
    expect(names(shared)).toEqual(
      [WHERE.need(1), DRINK.need(1), DRINK.need(2), SPA.need(1)].map(({ name }) => name),
    );
    // Id 1 occurs as where, drink and spa, so the row key must tell kinds apart: four places, four
    // keys.
    const { all, drink, food } = phone.read(S.selectShareMapList(shared));
    // A list takes rows with one key for one.
    expect(new Set(all.map(KeyExtractor)).size).toBe(4);
    expect([drink.map(({ drinkId }) => drinkId), food]).toEqual([[1, 2], []]);
    expect(phone.read(LocationStoreSelectors.selectSpa(1))).toMatchObject({ name: SPA.need(1).name });

    world.obstruct('getPlacesByIds', { refuse: 'OUT_OF_ORDER' });
    const refused = phone.ask(A.getLocationInShareMapRequest({ input: { food: [5] } }));
    await expect(refused).rejects.toThrow('OUT_OF_ORDER');
    // The refused map reads as empty, and the map loaded before keeps its four places.
    expect([names({ food: [5] }), phone.read(S.selectLoading)]).toEqual([[], false]);
    expect(names(shared)).toHaveLength(4);
  }),
);
