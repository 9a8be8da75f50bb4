import { setLocale } from '@/Locales';
import { travelTo } from '@/Utils/travelTo';

import { getValues, validate } from './fields';

beforeAll(() => setLocale('en'));

const year = new Date().getFullYear();
const good = getValues({ name: 'Lê An', birthday: `${year - 30}-03-05`, gender: 'FEMALE' });

test.each([
  [{}, ''],
  [{ name: 'A' }, 'Minimum length is 2'],
  [{ birthday: '' }, 'required'],
  [{ birthday: `01/01/${year - 4}` }, 'Age limit from 5 to 99'],
  [{ birthday: `31/02/${year - 30}` }, 'date of birth'],
  [{ phone: '1234' }, ''],
  [{ phone: '123' }, 'phone number'],
  [{ email: 'no address' }, 'email'],
])('a profile with %j is answered with "%s"; nobody needs an e-mail address', (change, message) => {
  const messages = Object.values(validate({ ...good, ...change }));
  expect(messages).toHaveLength(message ? 1 : 0);
  expect(messages.join().toLowerCase()).toContain(message.toLowerCase());
});

test.each([
  ['America/New_York', '1990-03-05'],
  ['America/New_York', '1990-03-05T00:00:00.000Z'],
  ['Asia/Ho_Chi_Minh', '1990-03-05T00:00:00.000Z'],
])('in %s the birthday %s is the 5th of March, also once it is saved again', (zone, birthday) => {
  travelTo(zone);
  expect(getValues({ birthday }).birthday).toBe('05/03/1990');
});
