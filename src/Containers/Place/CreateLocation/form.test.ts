import { setLocale } from '@/Locales';
import type { LocationRecord } from '@/State/Location';

import { formatDataLocationToSubmit, mapPropsToValues, validate, type LocationValues } from './form';

beforeAll(() => setLocale('en'));

const parts = { country: 'Việt Nam', province: 'Đà Nẵng', district: 'Hải Châu', street: 'Bạch Đằng' };
const stored = {
  id: 7,
  name: 'Quán cũ',
  locationType: 'FOOD',
  typeOfFood: 'RESTAURANT,BUFFET',
  latitude: 16,
  longitude: 108,
  address: '1 Bạch Đằng',
  mediaContents: [{ id: 3 }],
  minPrice: 15_000,
  currencyId: 2,
  phone: '0905123456',
  location: { id: 70, ...parts },
} as LocationRecord;
const edit = (location: LocationRecord) =>
  mapPropsToValues({ location, isUpdate: true, currencyIdDefault: '1' });

test('what an unchanged place holds goes back as it came', () => {
  expect(formatDataLocationToSubmit(edit(stored))).toMatchObject({
    name: 'Quán cũ',
    checkInLocationType: 'FOOD',
    typeOfFood: ['RESTAURANT', 'BUFFET'],
    userAddress: '1 Bạch Đằng',
    googleAddress: 'Bạch Đằng, Hải Châu, Đà Nẵng, Việt Nam',
    areaLevel1: 'Đà Nẵng',
    areaLevel4: 'Bạch Đằng',
    minPrice: 15_000,
    maxPrice: null,
    currencyId: 2,
    medias: [{ id: 3 }],
  });
});

test.each([
  ['45,000', '20,000', 20_000, 45_000],
  ['30,000', '0', 0, 30_000],
  ['', '20,000', null, 20_000],
  ['', '', null, null],
])('prices "%s" and "%s" go out as %s and %s', (lowest, highest, minPrice, maxPrice) => {
  const typed = { ...edit(stored), minPrice: lowest, maxPrice: highest };
  expect(formatDataLocationToSubmit(typed)).toMatchObject({ minPrice, maxPrice });
});

test('a change that waits for approval is gone on with; another point has not the old address', () => {
  const locationRequest = { ...stored, id: 99, name: 'Quán mới', phone: null, location: undefined };
  const change = (wanted: object) =>
    edit({ ...stored, locationRequest: { ...locationRequest, ...wanted } } as LocationRecord);
  expect(change({})).toMatchObject({ name: 'Quán mới', phone: '', ...parts });
  expect(change({ latitude: 17 })).toMatchObject({ latitude: 17, province: '', street: '' });
  expect(change({ id: undefined })).toMatchObject({ name: 'Quán cũ', phone: '0905123456' });
});

const full = edit(stored);
test.each<[Partial<LocationValues>, string[]]>([
  [{}, []],
  [{ locationTypeDetail: undefined }, ['locationTypeDetail']],
  [{ locationTypeDetail: undefined, locationType: 'WHERE' }, []],
  [{ locationTypeDetail: undefined, locationType: 'SPA' }, []],
  [{ latitude: undefined, longitude: undefined }, ['latitude', 'longitude']],
  [{ latitude: 0, longitude: 0 }, []],
  [{ userInput: 'Tầng 2, V6P4+2X (A&B)', foundAddress: 'V6P4+2X (A&B), Đà Nẵng' }, []],
  [{ userInput: '12#3', medias: [], website: 'quan.vn' }, ['userInput', 'medias', 'website']],
])('%j is refused for %j', (changed, fields) => {
  expect(Object.keys(validate({ ...full, ...changed }))).toEqual(fields);
});

test('only what belongs to the kind is sent, and a link keeps the letters of its path', () => {
  const links = {
    website: 'HTTPS://Quan.VN/Menu?Id=A',
    menuURL: 'http://A.vn',
    priceListURL: 'http://B.vn/C',
  };
  const send = (locationType: LocationValues['locationType']) => {
    const { website, menuURL, priceListURL, typeOfFood, typeOfStay } = formatDataLocationToSubmit({
      ...full,
      ...links,
      locationType,
    });
    return [website, menuURL, priceListURL, typeOfFood?.length, typeOfStay?.length];
  };
  const website = 'https://quan.vn/Menu?Id=A';
  expect(send('FOOD')).toEqual([website, 'http://a.vn', undefined, 2, undefined]);
  expect(send('STAY')).toEqual([website, undefined, 'http://b.vn/C', undefined, 2]);
  expect(send('WHERE')).toEqual([website, undefined, undefined, undefined, undefined]);
});
