import { customFetch } from './rest';
import { translateText } from './translation';

jest.mock('@/Config/endpoints', () => ({ TRANSLATION_URL: 'https://tavuro.test/translation' }));
jest.mock('./rest', () => ({ customFetch: jest.fn() }));

const answerWith = (json: () => unknown) =>
  jest.mocked(customFetch).mockResolvedValue({ json: async () => json() } as Response);
const translation = (translatedText: string) => () => ({ data: { translations: [{ translatedText }] } });

test('a text in the wanted language is given back without a request', async () => {
  expect(await translateText({ q: 'hello', source: 'en', target: 'en' })).toBe('hello');
  expect(customFetch).not.toHaveBeenCalled();
});

test.each([
  ['en', translation('it&#39;s &#39;here&#39;'), "it's 'here'"],
  ['AR', translation('مرحبا'), ' مرحبا'],
  ['ar', translation(' '), ' '],
  ['en', () => ({ data: {} }), ''],
  ['en', () => JSON.parse('<html>'), ''],
])('the answer for %s is read', async (target, answer, expected) => {
  answerWith(answer);
  expect(await translateText({ q: 'a & b', target })).toBe(expected);
  expect(customFetch).toHaveBeenCalledWith(expect.stringContaining('q=a%20%26%20b'));
});
