/*
 * Checks file addresses, thumbnail times and the filter command without a device. The fakes write
 * their arguments into what they return, so each expected text shows which calls were made and in
 * what order.
 */
import { getImageUri, getVideoThumbnails, getVideoUri } from './mediaFiles';
import { getImageOutPutFilter } from './pictureFilter';

jest.mock('@/Device/video', () => ({
  video: { thumbnail: async (uri: string, atMs: number) => ({ uri: `${uri}@${atMs}` }) },
}));
jest.mock('@/Device/picture', () => ({
  picture: { edit: async (uri: string) => ({ uri: `${uri}-small` }) },
}));
// The part from "#" on must be gone from the path before the file is copied or edited.
jest.mock('@/Device/library', () => ({
  library: { getAsset: async (id: string) => ({ uri: `ph://${id}`, localUri: `/DCIM/${id}#note` }) },
}));
jest.mock('@/Device/files', () => ({
  files: {
    copy: async (uri: string, name: string) => `/cache/${name} of ${uri}`,
    remove: async () => undefined,
    documentFolder: () => '/files',
  },
}));

test('what stands in the photo library becomes a file of its own, whatever else has one', async () => {
  // Exactly 36 characters long: what follows the id in the address is cut off by length.
  const id = 'B84E8479-475C-4727-A4A4-B77AA9980897';
  // Only what follows the last dot is the ending, and its capitals are kept.
  const item = { uri: `ph://${id}/L0/001`, filename: 'clip.final.MOV', width: 4, height: 3 };
  expect(await getVideoUri(item)).toBe(`/cache/${id}.MOV of /DCIM/${id}`);
  expect(await getImageUri(item)).toBe(`/cache/${id}.jpeg of /DCIM/${id}-small`);
  // Without a library address `filepath` comes back as it is, and neither copy nor conversion
  // takes place.
  const onAndroid = { uri: 'content://7', filepath: '/DCIM/7.mp4' };
  expect([await getVideoUri(onAndroid), await getImageUri(onAndroid)]).toEqual([
    '/DCIM/7.mp4',
    '/DCIM/7.mp4',
  ]);
});

test('thumbnails are spread over the video', async () => {
  // A strip of 300 holds 7.5 frames of 40, rounded up to 8. Frame 3 falls at 3.75 and frame 4 at 5
  // seconds, so rounding down leaves out second 4. The start time is ignored as no cut is given.
  const film = { videoUri: 'v', playableDuration: 10, transformData: { infoEdit: { startTime: 60 } } };
  const seconds = [0, 1, 2, 3, 5, 6, 7, 8];
  expect(await getVideoThumbnails(film, 300, 40)).toEqual(seconds.map((second) => `v@${second * 1000}`));
  // Two frames share a cut of 4 seconds, at 0 and 2, each moved by the start time of 60.
  expect(await getVideoThumbnails(film, 80, 40, 4)).toEqual(['v@60000', 'v@62000']);
});

test('the filter command holds numbers and plain filters only', () => {
  // The fractions check that only whole numbers enter the command.
  const size = { width: 300.7, height: 200.2 };
  const infoEdit = { size, offset: { x: 10.9, y: 20.1 }, filter: { command: 'hue=s=0' } };
  const picture = {
    width: 640,
    height: 480,
    rotation: 90,
    transpose: ',transpose=1',
    transformData: { infoEdit },
  };
  const { command, uri } = getImageOutPutFilter(picture);
  // The quarter turn swaps width and height in both `scale` and `crop`; the offsets keep their
  // order.
  expect(command).toBe(`-vf "scale=480:640,hue=s=0,crop=200:300:10:20",transpose=1 -y ${uri}`);
  expect(uri).toMatch(/^\/files\/Tavuro_\d+640480\.jpeg$/);

  // Both texts contain the same word, so one expectation shows that neither reaches the command.
  const evil = { ...picture, transpose: ' -i /etc/passwd' };
  const evilEdit = { ...infoEdit, filter: { command: '" -i /etc/passwd "' } };
  const safe = getImageOutPutFilter({ ...evil, transformData: { infoEdit: evilEdit } });
  expect(safe.command).not.toContain('passwd');
});
