import { HomeMapRegionActions } from '../HomeMapRegion/actions';
import type { RegionRecord } from '../HomeMapRegion/formatters';
import { PostActions } from '../Post';
import { inWorld } from '../testWorld';
import { until } from '../until';
import { TransportActions as A, TransportSelectors as S } from '.';
import { formatTransportList } from './formatters';

test(
  'a region has a list for each kind of transport, with flags and a total of their own',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    const adId = world.transports.need(1).location.regionId!;
    const transports = world.transports.where(({ location }) => location.regionId === adId);
    const countOf = (kind: string) => transports.filter(({ type }) => type === kind).length;
    const ask = (type?: 'SUBURB_AREA' | 'URBAN_AREA', more: { offset?: number; q?: string } = {}) =>
      phone.ask(A.getTransportListRequest({ adId, type, ...more }));

    world.obstruct('getTransports', { delay: 300 });
    const slow = ask('SUBURB_AREA');
    await ask('URBAN_AREA');
    expect(phone.read(S.selectTransportRefreshing(adId, 'SUBURB_AREA'))).toBe(true);
    expect(phone.read(S.selectTransportRefreshing(adId, 'URBAN_AREA'))).toBe(false);
    await Promise.all([slow, ask('URBAN_AREA', { offset: 10 })]);
    expect(phone.read(S.selectTransportList(adId, 'URBAN_AREA'))).toHaveLength(20);
    expect(phone.read(S.selectTransportTotal(adId, 'URBAN_AREA'))).toBe(countOf('URBAN_AREA'));
    for (const { id } of phone.read(S.selectTransportList(adId, 'SUBURB_AREA')))
      expect(phone.read(S.selectTransport(id)).transportType).toBe('SUBURB_AREA');

    await ask(undefined);
    expect(phone.read(S.selectTransportTotal(adId))).toBe(transports.length);
    await ask(undefined, { q: 'ha noi' });
    const found = phone.read(S.selectTransportList(adId)).map(({ id }) => phone.read(S.selectTransport(id)));
    expect(found.map(({ name }) => name)).toContain('Tàu hỏa Hà Nội – Đà Nẵng');
    expect(found.length).toBeLessThan(10);
  }),
);

test(
  'what the data of a region leave out stays as it was known',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    await phone.ask(A.getTransportByIdRequest({ id: 1 }));
    const { address, transportType, ...known } = phone.read(S.selectTransport(1));
    expect([address, transportType]).toEqual([expect.stringContaining('Đà Nẵng'), 'SUBURB_AREA']);

    const { icon: _icon, ...top } = { ...known, name: 'Renamed' };
    const { transportList: transport, transportJson } = formatTransportList([top as never]);
    const region = { transport, transportJson, event: [], eventFestivalJson: {} } as Partial<RegionRecord>;
    phone.dispatch(
      HomeMapRegionActions.getRegionDataByAdCodeSuccess({ adId: 5, data: region as RegionRecord }),
    );
    expect(phone.read(S.selectTransport(1))).toMatchObject({ name: 'Renamed', address, transportType });
    expect(phone.read(S.selectTransportList(5))).toEqual([{ id: 1, indexAnimation: 0 }]);

    const reviews = world.posts.where(({ transportId }) => transportId === 1);
    await phone.ask(A.getTransportReviewListRequest({ id: 1, firstPage: true }));
    expect(phone.read(S.selectTransportReviewList(1))).toHaveLength(10);
    expect(phone.read(S.selectTransportReviewTotalNext(1))).toBe(reviews.length - 10);
  }),
);

test(
  'what all reviews give a transport counts the one of the user as it is now, until it is deleted',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const count = world.posts.where(({ transportId }) => transportId === 1).length;
    const getCount = () => phone.read(S.selectTransport(1)).totalReview;
    await phone.ask(A.getTransportListRequest({ adId: world.transports.need(1).location.regionId! }));
    expect(getCount()).toBe(count);
    const review = {
      postType: 'REVIEW',
      content: 'Good',
      point: 80,
      tagPostRequest: { transportId: 1 },
    } as const;
    await phone.ask(PostActions.createPostRequest({ ...review, accessType: 'PUBLIC', showOnMode: 'ALL' }));
    await until(() => getCount() === count + 1);
    const { id: postId } = world.posts.find((post) => post.transportId === 1 && post.rawContent === 'Good')!;
    const before = phone.read(S.selectTransport(1)).averagePoint;
    const { content, point, tagPostRequest } = { ...review, point: 5 };
    await phone.ask(PostActions.updatePostRequest({ id: postId, input: { content, point, tagPostRequest } }));
    await until(() => phone.read(S.selectTransport(1)).averagePoint !== before);
    await phone.ask(PostActions.deletePostRequest({ postId, postType: 'REVIEW' }));
    await until(() => getCount() === count);
  }),
);
