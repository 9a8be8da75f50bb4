/*
 * Checks the way of a voucher through the form: what validate reports, and whether a stored
 * voucher survives being read into values and formatted for sending. The clock is fixed for each
 * test, because the rules for the end day compare it with today. The last test moves between time
 * zones to show that the days stay the same for a reader elsewhere.
 */
import { MAIN_LOCATION_TYPE } from '@/Config/places';
import { setLocale } from '@/Locales';
import type { VoucherDetailRecord } from '@/State/Voucher';
import { travelTo } from '@/Utils/travelTo';

import type { VoucherFormValues } from '../types';
import { formatDataVoucherToSubmit, mapPropsToValues, validate } from './values';

// The expected messages are English texts, so they depend on this locale.
beforeAll(() => setLocale('en'));
// Months count from zero: this is noon on 5 March 2026, so 04/03/2026 is yesterday in the rows
// below.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 5, 12) }));
afterEach(() => jest.useRealTimers());

const empty = mapPropsToValues({});
/**
 * Passes validate as it stands: it starts and ends today, and the one other place with an address
 * makes up for the empty systemLocationList.
 */
const full: VoucherFormValues = {
  ...empty,
  name: 'Two for one',
  typeOfVoucher: ['FOOD'],
  startTime: '05/03/2026',
  endTime: '05/03/2026',
  medias: [{ id: 1 }],
  guide: 'Show it',
  condition: 'Weekdays',
  phone: '0905123456',
  otherLocations: [{ id: 'a', name: '', address: '1 Trần Phú' }],
};

// The second and third rows differ in isUpdate alone: an end before today is refused for a new
// voucher and accepted for a changed one. In the fourth the end lies before the start of
// 05/03/2026, which fails for a changed one too.
test.each<[Partial<VoucherFormValues>, boolean, Record<string, string>]>([
  [{}, false, {}],
  [{ endTime: '04/03/2026', startTime: '01/03/2026' }, false, { endTime: 'Invalid date' }],
  [{ endTime: '04/03/2026', startTime: '01/03/2026' }, true, {}],
  [{ endTime: '04/03/2026' }, true, { endTime: 'Invalid date' }],
  [{ startTime: '5/3/2026' }, false, { startTime: 'Invalid format' }],
  [{ phone: '090' }, false, { phone: 'The phone number you provided is invalid.' }],
  [{ otherLocations: empty.otherLocations }, false, { systemLocationList: 'Required' }],
  [{ otherLocations: [{ id: 'a', name: ' ', address: '' }] }, false, { systemLocationList: 'Required' }],
])('%j in a form for changes: %s', (changed, isUpdate, messages) => {
  expect(validate({ ...full, ...changed }, { isUpdate })).toEqual(messages);
});

test('a stored voucher goes back with the places and days that it came with', () => {
  const stored = {
    ...{ name: 'Noodles', typeOfVoucher: 'WHERE,FOOD', guide: '', condition: '', hashtag: null, phone: null },
    startTime: new Date(2026, 2, 5).toISOString(),
    endTime: new Date(2026, 2, 7, 23, 59, 59, 999).toISOString(),
    mediaContents: [{ id: 7 }],
    country: { adId: 1 },
    areaList: [{ id: 48 }],
    voucherLocationList: [
      { id: 1, type: 'SYSTEM', locationName: 'Mì Quảng', foodId: 12 },
      { id: 2, type: 'OTHER', locationName: 'By the bridge', locationAddress: null },
    ],
  } as unknown as VoucherDetailRecord;
  const values = mapPropsToValues({ voucher: stored });
  // Loading it once more must not count as a change.
  expect(mapPropsToValues({ voucher: stored })).toEqual(values);
  // The SYSTEM entry goes out under its foodId 12, not its stored id 1, and the missing address
  // becomes an empty text.
  expect(formatDataVoucherToSubmit(values)).toMatchObject({
    typeOfVoucher: ['WHERE', 'FOOD'],
    countryId: 1,
    areaIdLevel2: [48],
    systemLocations: [{ locationType: MAIN_LOCATION_TYPE.FOOD, id: 12 }],
    otherLocations: [{ name: 'By the bridge', address: '' }],
    startTime: stored.startTime,
    endTime: stored.endTime,
  });
});

test.each(['Asia/Ho_Chi_Minh', 'Europe/Paris', 'Pacific/Honolulu', 'Pacific/Auckland'])(
  'a voucher from Vietnam counts on the same days in %s',
  (zone) => {
    travelTo('Asia/Ho_Chi_Minh');
    const { startTime, endTime } = formatDataVoucherToSubmit({ ...full, endTime: '07/03/2026' });
    travelTo(zone);
    const voucher = { startTime, endTime } as VoucherDetailRecord;
    expect(mapPropsToValues({ voucher })).toMatchObject({ startTime: '05/03/2026', endTime: '07/03/2026' });
  },
);
