/*
 * Fills the world with the catalogue's places. `seedPlaces` flattens all areas into one list and,
 * for each entry, first stores a location and then the place that holds it, with a waiting change
 * where the entry has one. Regions must be there before, because `locate` looks up the province by
 * name. Closing some places comes last, since it finds them by name among those just added.
 */
import { PEOPLE } from '../accounts/samples.ts';
import { DAY } from '../days.ts';
import { DOLLAR, DONG } from '../general/money.ts';
import { openAlbum } from '../media/album.ts';
import type { World } from '../world.ts';
import type { Area, Entry } from './catalogue/area.ts';
import { japan, thailand } from './catalogue/abroad.ts';
import { daNang } from './catalogue/daNang.ts';
import { daNangStreets } from './catalogue/daNangStreets.ts';
import { haNoi } from './catalogue/haNoi.ts';
import { hoiAn } from './catalogue/hoiAn.ts';
import { hue } from './catalogue/hue.ts';
import { haLong, saPa } from './catalogue/north.ts';
import { ownPlaces } from './catalogue/own.ts';
import { phuQuoc } from './catalogue/phuQuoc.ts';
import { saiGon } from './catalogue/saiGon.ts';
import { placeByName } from './data.ts';

const AREAS: Area[] = [
  ...[daNang, hoiAn, hue, haNoi, saiGon, saPa, haLong, phuQuoc, ...thailand, ...japan],
  ...[ownPlaces, daNangStreets],
];

/** "12 Bạch Đằng, Hải Châu 1, Hải Châu" as the levels below the province. */
function readAddress(address: string) {
  // Read from the end, because the front parts may be absent: "Hải Châu" alone fills the district
  // and leaves ward and street undefined.
  const [district, ward, street] = address.split(', ').toReversed();
  // A first word with a digit in it is the house number: "12 Bạch Đằng" gives "12" and "Bạch
  // Đằng". A street without one does not match and is kept whole by `name ?? street`.
  const [, number, name] = /^(\S*\d\S*) (.+)$/.exec(street ?? '') ?? [];
  return { areaLevel2: district, areaLevel3: ward, areaLevel4: name ?? street, areaLevel5: number };
}

function locate(world: World, province: string, { at, address, by }: Entry) {
  // The province must be spelled exactly as the region is: the region id, the country and, through
  // its code, the currency of the prices depend on it.
  const region = world.regions.find(({ name }) => name === province);
  const country = world.regions.get(region?.parentId);
  const [latitude, longitude] = at ?? [];
  return world.locations.add({
    regionId: region?.id,
    userId: by ?? PEOPLE.official,
    latitude,
    longitude,
    country: country?.name,
    countryCode: country?.code,
    areaLevel1: province,
    ...readAddress(address),
    userAddress: address,
  });
}

/** In days: all different, and neighbours of the catalogue far apart. */
const ageOf = (index: number) => 1 + ((index * 37) % 397);

const CLOSED: [name: string, message: string, reason: string][] = [
  ['Quán ốc Vỉa Hè', 'Địa điểm này trùng với một địa điểm khác.', 'DUPLICATE'],
  ['Ốc Đêm Thanh Khê', 'Nhiều người báo rằng quán đã đóng cửa.', 'FAKE'],
];

export function seedPlaces(world: World) {
  const takePictures = openAlbum(world);
  // One index runs through all areas and sets each place's age and telephone number, so an entry
  // put in the middle changes those of all after it.
  const entries = AREAS.flatMap(({ province, places }) => places.map((entry) => ({ province, entry })));
  entries.forEach(({ province, entry }, index) => {
    const { kind, name, text, media, price, hours, types, review, wantedText } = entry;
    const location = locate(world, province, entry);
    // `review` is spread last, so an entry can replace the ACCEPTED status and any other field set
    // here.
    const place = world.places[kind].add({
      kind,
      name,
      description: text,
      createdAt: new Date(world.start - ageOf(index) * DAY).toISOString(),
      mediaIds: takePictures(media),
      location,
      minPrice: price?.[0],
      maxPrice: price?.[1],
      currencyId: location.countryCode === 'VN' ? DONG : DOLLAR,
      isFree: kind === 'WHERE' && !price,
      open247: kind === 'STAY' && !hours,
      openAt: hours?.[0],
      closeAt: hours?.[1],
      types,
      // No telephone has this number.
      phone: kind === 'WHERE' ? undefined : `0236 000 ${String(index).padStart(4, '0')}`,
      website: kind === 'STAY' ? '/pages/with-picture' : undefined,
      listURL: kind === 'FOOD' ? '/pages/plain' : undefined,
      verifyStatus: 'ACCEPTED',
      ...review,
    });
    if (wantedText) {
      const createdAt = new Date(world.start - DAY).toISOString();
      // A whole copy of the place with one field changed; the place itself keeps `text` as its
      // description.
      const wanted = { ...place, description: wantedText };
      world.placeChanges.add({ kind, placeId: place.id, createdAt, wanted });
    }
  });
  const blockedAt = new Date(world.start - 9 * DAY).toISOString();
  for (const [name, blockMessage, reasonBlockKey] of CLOSED)
    Object.assign(placeByName(world, name), { blockedAt, blockMessage, reasonBlockKey });
}
