import { PEOPLE } from '../accounts/samples.ts';
import { openAlbum } from '../media/album.ts';
import type { World } from '../world.ts';
import type { Area, Entry } from './catalogue/area.ts';
import { japan, thailand } from './catalogue/abroad.ts';
import { daNang } from './catalogue/daNang.ts';
import { haNoi } from './catalogue/haNoi.ts';
import { hoiAn } from './catalogue/hoiAn.ts';
import { hue } from './catalogue/hue.ts';
import { haLong, saPa } from './catalogue/north.ts';
import { phuQuoc } from './catalogue/phuQuoc.ts';
import { saiGon } from './catalogue/saiGon.ts';
import { placeByName, type LocationRow } from './data.ts';

const DAY = 24 * 3600_000;
const AREAS: Area[] = [daNang, hoiAn, hue, haNoi, saiGon, saPa, haLong, phuQuoc, ...thailand, ...japan];
const DONG = 1;
const DOLLAR = 2;

/** "12 Bạch Đằng, Hải Châu 1, Hải Châu" as the levels below the province. */
function readAddress(address: string) {
  const [district, ward, street] = address.split(', ').toReversed();
  const [, number, name] = /^(\S*\d\S*) (.+)$/.exec(street ?? '') ?? [];
  return { areaLevel2: district, areaLevel3: ward, areaLevel4: name ?? street, areaLevel5: number };
}

function locate(world: World, province: string, { at, address }: Entry): Omit<LocationRow, 'id'> {
  const region = world.regions.find(({ name }) => name === province);
  const country = world.regions.get(region?.parentId);
  const [latitude, longitude] = at;
  return {
    regionId: region?.id,
    userId: PEOPLE.official,
    latitude,
    longitude,
    country: country?.name,
    countryCode: country?.code,
    areaLevel1: province,
    ...readAddress(address),
    userAddress: address,
  };
}

export function seedPlaces(world: World) {
  const takePictures = openAlbum(world);
  const entries = AREAS.flatMap(({ province, places }) => places.map((entry) => ({ province, entry })));
  entries.forEach(({ province, entry }, index) => {
    const { kind, name, text, media, price, hours, types } = entry;
    const location = locate(world, province, entry);
    world.places[kind].add({
      kind,
      name,
      description: text,
      createdAt: new Date(world.start - (400 - index) * DAY).toISOString(),
      mediaIds: takePictures(media),
      location: { id: index + 1, ...location },
      minPrice: price?.[0],
      maxPrice: price?.[1],
      currencyId: location.countryCode === 'VN' ? DONG : DOLLAR,
      isFree: kind === 'WHERE' && !price,
      openAt: hours?.[0],
      closeAt: hours?.[1],
      types,
      // No telephone has this number.
      phone: kind === 'WHERE' ? undefined : `0236 000 ${String(index).padStart(4, '0')}`,
      website: kind === 'STAY' ? '/pages/with-picture' : undefined,
      listURL: kind === 'FOOD' ? '/pages/plain' : undefined,
      verifyStatus: 'ACCEPTED',
    });
  });
  Object.assign(placeByName(world, 'Quán ốc Vỉa Hè'), {
    blockedAt: new Date(world.start - 9 * DAY).toISOString(),
    blockMessage: 'Địa điểm này trùng với một địa điểm khác.',
    reasonBlockKey: 'DUPLICATE',
  });
}
