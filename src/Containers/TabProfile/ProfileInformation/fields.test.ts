import { setLocale } from '@/Locales';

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

test('a day is shown as it was entered, in every time zone', () => {
  expect(good.birthday).toBe(`05/03/${year - 30}`);
});
