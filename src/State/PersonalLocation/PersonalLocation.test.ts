import { inWorld } from '../testWorld';
import { PersonalLocationActions as A, PersonalLocationSelectors as S } from '.';

const home = { name: 'Nhà mới', latitude: 16.0544, longitude: 108.2022, userAddress: '1 Lê Đình Lý' };
const picture = (name: string) => ({ uri: `file:///${name}.jpg`, resourceType: 'IMAGE' });

test(
  'the list and the map hold the same places: what is written shows in both at once',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const getList = () => phone.read(S.selectPersonalLocationList);
    const getMap = () => phone.read(S.selectMapPersonalLocations);
    const getTotal = () => phone.read(S.selectPersonalLocationTotal);
    const lookAround = (latitude: number, longitude: number, isRefresh = false) =>
      phone.ask(
        A.getMapPersonalLocationsRequest({
          isRefresh,
          coordinates: { latitude, longitude },
          distance: '2000',
        }),
      );

    do await phone.ask(A.getPersonalLocationListRequest({ offset: getList().length }));
    while (getList().length < getTotal());
    const all = world.personalPlaces.where(({ userId }) => userId === 1);
    expect(new Set(getList().map(({ id }) => id))).toEqual(new Set(all.map(({ id }) => id)));

    await lookAround(16.0544, 108.2022, true);
    const near = getMap().length;
    await lookAround(34.9868, 135.7584);
    await lookAround(16.0544, 108.2022);
    expect(getMap()).toHaveLength(near + 1);
    expect(getTotal()).toBe(all.length);

    const create = (name: string) =>
      phone.ask(A.createLocationRequest({ input: { ...home, medias: [picture(name)] } }));
    await expect(create('refuse')).rejects.toThrow('FILE_TOO_LARGE');
    expect([getTotal(), phone.read(S.selectCreatingPersonalLocation)]).toEqual([all.length, false]);
    await create('bay');
    const created = getList()[0]!;
    expect(created).toMatchObject({ name: home.name, address: home.userAddress, aspectRatio: 1 });
    expect([getMap()[0], getTotal()]).toEqual([created, all.length + 1]);

    const { id, locationId, mediaContents } = created;
    const input = { ...home, name: 'Nhà cũ', medias: [picture('beach'), ...mediaContents] };
    await phone.ask(A.updateLocationRequest({ id, locationId: locationId!, input }));
    const changed = phone.read(S.selectPersonalLocation(id))!;
    expect(changed).toMatchObject({ name: 'Nhà cũ', picture: created.picture });
    expect(changed.mediaContents.map((media) => Number(media.id))).toEqual(
      world.personalPlaces.need(id).mediaIds,
    );
    expect(getMap()[0]).toEqual(changed);

    await phone.ask(A.deleteLocationRequest({ personalLocationId: id }));
    expect([getList().includes(changed), getMap().includes(changed), getTotal()]).toEqual([
      false,
      false,
      all.length,
    ]);
  }),
);

test(
  'a place of which only the id is known is found, however old it is; that of somebody else is none',
  inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const { id: _id, ...sample } = world.personalPlaces.need(1);
    const create = (userId: number, name: string, createdAt = '2020-01-01') =>
      world.personalPlaces.add({ ...sample, userId, name, createdAt });
    const old = create(1, 'Nhà cũ');
    for (let count = 0; count < 40; count++) create(1, `${count}`, '2026-01-01');
    const ask = (personalLocationId: number) =>
      phone.ask(A.getPersonalLocationRequest({ personalLocationId }));
    await ask(old.id);
    expect(phone.read(S.selectPersonalLocation(old.id))).toMatchObject({ name: 'Nhà cũ' });
    await expect(ask(create(2, 'Của Minh').id)).rejects.toThrow('OBJECT_NOT_FOUND');
  }),
);

test(
  'the map shows the area that it moved to last; a guest has no places',
  inWorld(async ({ world }, open) => {
    const [phone, guest] = [await open(1), await open()];
    const ask = (latitude: number, longitude: number) =>
      A.getMapPersonalLocationsRequest({ coordinates: { latitude, longitude }, distance: '2000' });
    world.obstruct('getPersonalLocations', { delay: 300 });
    await Promise.all([phone.ask(ask(16.0544, 108.2022)), phone.ask(ask(34.9868, 135.7584))]);
    expect(phone.read(S.selectMapPersonalLocations).map(({ name }) => name)).toEqual([
      'Quán mì gần ga Kyoto',
    ]);

    await expect(guest.ask(ask(16.0544, 108.2022))).rejects.toThrow('signed out');
    expect(guest.read(S.selectMapPersonalLocationsLoading)).toBe(false);
  }),
);
