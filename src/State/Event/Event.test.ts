/*
 * Loads events for a region and for its country at once, then a second page for the region, and
 * checks order, totals and what stays after a refusal. A separate test calls the formatter
 * directly with missing values.
 */
import { inWorld } from '../testWorld';
import { EventActions as A, EventSelectors as S } from '.';
import { formatEventItem } from './formatters';

test(
  'the events of a region come page by page, the most important first; those of a country are all of its regions',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    const { regionId } = world.festivals.need(1);
    const country = world.regions.need(regionId).parentId!;
    // The expected order is that in which the test world holds the region's events.
    const events = world.festivals.where((event) => event.regionId === regionId).map(({ id }) => id);
    const idsOf = (adId: number) => phone.read(S.selectEventList(adId)).map(({ id }) => id);
    const ask = (adId: number, offset?: number) => phone.ask(A.getEventListRequest({ adId, offset }));

    await Promise.all([ask(regionId), ask(country)]);
    await ask(regionId, 10);
    // Two pages of ten for the region, one for the country, each under its own id.
    expect(idsOf(regionId)).toEqual(events.slice(0, 20));
    expect(idsOf(country)).toEqual(events.slice(0, 10));
    expect(phone.read(S.selectEventTotal(regionId))).toBe(events.length);

    world.obstruct('getEvents', { refuse: 'OUT_OF_ORDER' });
    await expect(ask(regionId)).rejects.toThrow('OUT_OF_ORDER');
    // After a refusal the loading flag is down again and both pages are still held.
    expect([phone.read(S.selectEventLoading(regionId)), idsOf(regionId).length]).toEqual([false, 20]);

    await phone.ask(A.getEventByIdRequest({ id: 24 }));
    const { name, start } = world.festivals.need(24);
    // The start day is expected under both of its names.
    expect(phone.read(S.selectEvent(24))).toMatchObject({ name, startDay: start, openTime: start });
  }),
);

test('an event has only those times and places that are known', () => {
  // Covers three ways of being unknown: an empty address, null times, and closeAt, which is not
  // given at all.
  const bare = { id: 1, name: 'A', address: '', start: null, end: null, openAt: null, mediaContents: [] };
  const record = formatEventItem(bare as never);
  for (const name of ['address', 'openTime', 'startDay', 'endTime', 'openAt', 'closeAt'])
    expect(record).not.toHaveProperty(name);
});
