import type { LocationRecord } from '@/State/Location';

import { showPendingEdit } from './pendingEdit';

const place = { id: 8, foodId: 8, name: 'Old', phone: '1', mediaContents: [{ id: 1 }, { id: 2 }] };
const change = {
  id: 3,
  name: 'New',
  phone: null,
  mediaContents: [{ id: 4 }],
  verifyStatus: 'EDIT_REQUESTED',
};

test.each([
  ['no change waits', { id: undefined, name: '', mediaContents: [] }, place],
  ['one waits that takes the phone number away', change, { ...place, ...change }],
])('%s: what the owner sees', (_, locationRequest, seen) => {
  const given = { ...place, locationRequest } as unknown as LocationRecord;
  expect(showPendingEdit(given)).toEqual({ ...seen, locationRequest });
});
