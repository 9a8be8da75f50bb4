import { setLocale } from '@/Locales';

import { getValues, validate } from './fields';

beforeAll(() => setLocale('en'));

const year = new Date().getFullYear();
const good = getValues({ name: 'Lê An', birthday: `${year - 30}-03-05`, gender: 'FEMALE' });

test.each([
  [{}, {}],
  [{ name: 'A' }, { name: expect.stringContaining('Minimum') }],
  [{ birthday: '' }, { birthday: expect.any(String) }],
  [{ birthday: `01/01/${year - 4}` }, { birthday: 'Age limit from 5 to 99' }],
  [{ birthday: `31/02/${year - 30}` }, { birthday: expect.not.stringContaining('Age') }],
  [{ phone: '1234' }, {}],
  [{ phone: '123' }, { phone: expect.any(String) }],
  [{ email: 'no address' }, { email: expect.any(String) }],
])('%j is answered with %j; nobody needs an address to write to', (change, messages) => {
  expect(validate({ ...good, ...change })).toEqual(messages);
});

test('a day is shown as it was entered, in every time zone', () => {
  expect(good.birthday).toBe(`05/03/${year - 30}`);
});
