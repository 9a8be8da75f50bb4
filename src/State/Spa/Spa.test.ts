/*
 * Loads the spas of a country and of one province in a simulated world, and checks paging, order
 * and what remains after a refusal.
 */
import { LocationStoreSelectors } from '../LocationStore';
import { inWorld } from '../testWorld';
import { SpaActions as A, SpaSelectors as S } from '.';

test(
  'the spas of a region come page by page, in the order chosen; another region has a list of its own',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    const country = world.regions.find(({ level }) => level === 1)!.id;
    const [spa] = world.places.SPA.all();
    // The province is taken from an existing spa, so its list is sure to have something to find.
    const province = spa!.location.regionId!;
    const ask = (adId: number, offset = 0) =>
      phone.ask(A.getSpaListRequest({ adId, offset, order: { filterBy: 'averagePoint', value: 'DESC' } }));
    const idsOf = (adId: number) => phone.read(S.selectSpaList(adId)).map(({ id }) => id);

    // Both are asked at once, so a mix-up between the two regions' lists would show.
    await Promise.all([ask(country), ask(province)]);
    const firstPage = idsOf(country);
    // The offset is the number already loaded, so the second page begins where the first ended.
    await ask(country, firstPage.length);
    expect(idsOf(country).slice(0, 10)).toEqual(firstPage);
    // Two pages of 10 give 20 different ids; an overlap would make the set smaller.
    expect(new Set(idsOf(country)).size).toBe(20);
    expect(phone.read(S.selectSpaTotal(country))).toBeGreaterThanOrEqual(20);
    expect(idsOf(province)).toContain(spa!.id);

    const points = idsOf(country).map(
      (id) => phone.read(LocationStoreSelectors.selectSpa(id))!.averagePoint!,
    );
    // `toSorted` sorts a copy, so the order received is compared with the right one.
    expect(points).toEqual(points.toSorted((a, b) => b - a));

    world.obstruct('getTopSpa', { refuse: 'OUT_OF_ORDER' });
    await expect(ask(country)).rejects.toThrow('OUT_OF_ORDER');
    expect(phone.read(S.selectSpaLoading(country))).toBe(false);
    // The refused request must leave the loaded spas in place.
    expect(idsOf(country)).toHaveLength(20);
  }),
);
