import { pageReader } from '@/Device/pageReader';
import { picture } from '@/Device/picture';

import { readPreview } from './preview';

const page = (url?: string) => ({
  title: '',
  description: 'Old town',
  link: 'https://tavuro.test/',
  ...(url && { image: { url } }),
});
const preview = jest.spyOn(pageReader, 'preview');
const head = jest.spyOn(pageReader, 'head').mockResolvedValue(null);
const size = jest.spyOn(picture, 'size').mockResolvedValue({ width: 300, height: 200 });

test('a page shows its picture, else its icon; without a title its description', async () => {
  preview.mockResolvedValue(page('https://tavuro.test/a.jpg'));
  expect(await readPreview('https://tavuro.test')).toMatchObject({
    title: 'Old town',
    imageURL: 'https://tavuro.test/a.jpg',
    aspectRatio: 1.5,
  });
  preview.mockResolvedValue(page());
  head.mockResolvedValueOnce(null).mockResolvedValueOnce({ type: 'image/png', length: 1 });
  expect((await readPreview('https://tavuro.test')).imageURL).toBe('https://tavuro.test/favicon.ico');
});

test('a picture in the network of whoever reads the message is never fetched', async () => {
  size.mockClear();
  preview.mockResolvedValue(page('http://192.168.1.1/reboot'));
  expect((await readPreview('https://tavuro.test')).imageURL).toBeUndefined();
  head.mockClear();
  await expect(readPreview('http://192.168.1.1/reboot.gif')).rejects.toThrow('Not a page for everybody');
  await expect(readPreview('http://192.168.1.1/reboot')).rejects.toThrow('Not a page for everybody');
  expect([size.mock.calls, head.mock.calls]).toEqual([[], []]);
});

test.each([
  ['https://tavuro.test/a.GIF?x=1', true],
  ['https://gifs.gif.test/page', false],
  ['https://tavuro.test/page?to=a.gif', false],
])('%s is a moving picture: %s', async (url, isGifLink) => {
  preview.mockResolvedValue(page());
  expect((await readPreview(url)).isGifLink).toBe(isGifLink);
});

test('a page that cannot be read has no preview', async () => {
  preview.mockResolvedValue(null);
  await expect(readPreview('https://tavuro.test')).rejects.toThrow('could not be read');
});
