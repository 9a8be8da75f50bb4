import { en } from './en';
import { vi } from './vi';
import { getLocale, setLocale, t, type TextKey, type TextValues } from './index';

const warn = jest.spyOn(console, 'warn').mockImplementation();
jest.spyOn(console, 'info').mockImplementation();
afterEach(() => warn.mockClear());

const addUser = 'messenger.notification.add.user';

test.each<[string | undefined, TextValues | undefined, string]>([
  [undefined, undefined, ''],
  ['', undefined, ''],
  ['common.', undefined, ''],
  ['common. ', undefined, ''],
  ['common.empty.string', undefined, ''],
  ['common.free', { unused: 1 }, 'Free'],
  // The first placeholder of this text is closed by one brace.
  [addUser, { username1: 'An', username2: 'Binh' }, 'An added Binh to group'],
  [addUser, { username1: '{{username2}}', username2: "$& $'" }, "{{username2}} added $& $' to group"],
  ['common.posts.of', { name: 0 }, 'Posts of 0'],
  ['common.posts.of', undefined, 'Posts of '],
  ['common.find.number.location', { number: 1 }, 'Found 1 location'],
  ['common.find.number.location', { number: 11 }, 'Found 11 locations'],
  ['comment.rest.child.comment', { count: '1' }, '1 other comment'],
])('t(%j, %j) is %j and known', (key, values, text) => {
  setLocale('en');
  expect(t(key as TextKey, values)).toBe(text);
  expect(warn).not.toHaveBeenCalled();
});

test.each(['no.such.key', 'constructor'])('the unknown key %j is reported and shown', (key) => {
  expect(t(key as TextKey)).toBe(key);
  expect(warn).toHaveBeenCalledWith(`Missing key ${key}`);
});

test('a change of language holds for the next text', () => {
  setLocale('en');
  expect(t('common.yesterday')).toBe('Yesterday');
  setLocale('vi');
  expect(getLocale()).toBe('vi');
  expect(t('common.yesterday')).toBe('Hôm qua');
});

test.each([en, vi])('all texts give the same time to call the deletion of an account off', (texts) => {
  const times = [texts['delete.user.description.seven'], texts['auth.login.account.deleted.description']].map(
    (text) => text.match(/\d+ \S+/)![0].replace(',', ''),
  );
  expect(times[0]).toBe(times[1]);
});

test('both languages take the same values', () => {
  const placeholders = (texts: Record<string, string>) =>
    Object.entries(texts).map(([key, text]) => [key, ...(text.match(/\{\{\w+/g) ?? []).sort()]);
  expect(placeholders(vi)).toEqual(placeholders(en));
});
