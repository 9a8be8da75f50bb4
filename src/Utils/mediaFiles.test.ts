import { getVideoThumbnails } from './mediaFiles';
import { getImageOutPutFilter } from './pictureFilter';

jest.mock('@/Device/video', () => ({
  video: { thumbnail: async (uri: string, atMs: number) => ({ uri: `${uri}@${atMs}` }) },
}));
jest.mock('@/Device/picture', () => ({}));

test('thumbnails are spread over the video', async () => {
  const film = { videoUri: 'v', playableDuration: 10, transformData: { infoEdit: { startTime: 60 } } };
  const seconds = [0, 1, 2, 3, 5, 6, 7, 8];
  expect(await getVideoThumbnails(film, 300, 40)).toEqual(seconds.map((second) => `v@${second * 1000}`));
  expect(await getVideoThumbnails(film, 80, 40, 4)).toEqual(['v@60000', 'v@62000']);
});

test('the filter command holds numbers and plain filters only', () => {
  const size = { width: 300.7, height: 200.2 };
  const infoEdit = { size, offset: { x: 10.9, y: 20.1 }, filter: { command: 'hue=s=0' } };
  const picture = {
    width: 640,
    height: 480,
    rotation: 90,
    transpose: ',transpose=1',
    transformData: { infoEdit },
  };
  const { command, uri } = getImageOutPutFilter(picture, '/files');
  expect(command).toBe(`-vf "scale=480:640,hue=s=0,crop=200:300:10:20",transpose=1 -y ${uri}`);
  expect(uri).toMatch(/^\/files\/Tavuro_\d+640480\.jpeg$/);

  const evil = { ...picture, transpose: ' -i /etc/passwd' };
  const evilEdit = { ...infoEdit, filter: { command: '" -i /etc/passwd "' } };
  const safe = getImageOutPutFilter({ ...evil, transformData: { infoEdit: evilEdit } }, '/files');
  expect(safe.command).not.toContain('passwd');
});
