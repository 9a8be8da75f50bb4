/*
 * Checks an upload from the media items to the answer, with the device modules replaced by mocks
 * that keep their files in a set. Preparing a file adds its copy to mockWritten and removing one
 * deletes it, so an empty set at the end means that nothing was left behind. Each request takes
 * the next entry of mockAnswers and is recorded in mockRequests. A test must therefore queue as
 * many answers as it expects requests.
 */
import type { UploadRequest } from '@/Device/upload/types';
import { session } from '@/Services/session';
import { setStoreHandle } from '@/Utils/storeHandle';
import { uploadMedia } from './upload';

const mockWritten = new Set<string>();
const mockAnswers: { status: number; body: unknown }[] = [];
const mockRequests: (UploadRequest & { filesThere: boolean })[] = [];

jest.mock('@/Device/files', () => ({
  files: {
    type: async (uri: string) => `image/${uri.split('.').at(-1)}`,
    remove: async (uri: string) => void mockWritten.delete(uri),
  },
}));
jest.mock('@/Device/picture', () => ({
  picture: {
    // The name of the copy tells what was done: small when a resize was asked for, full when not.
    // A broken picture throws before anything is written.
    edit: async (uri: string, changes: unknown[], { format }: { format: string }) => {
      if (uri.includes('broken')) throw new Error('unreadable');
      // The first picture takes longest.
      await new Promise((done) => setTimeout(done, uri.includes('slow') ? 20 : 1));
      const copy = `${uri.replace(/\.\w+$/, '')}-${changes.length ? 'small' : 'full'}.${format}`;
      mockWritten.add(copy);
      return { uri: copy };
    },
  },
}));
jest.mock('@/Device/video', () => ({
  video: {
    compress: async (uri: string) => {
      const copy = uri.replace('.mov', '-small.mp4');
      mockWritten.add(copy);
      return copy;
    },
  },
}));
jest.mock('@/Device/upload', () => ({
  upload: async (request: UploadRequest) => {
    const filesThere = [...mockWritten].every((uri) => request.parts.some((part) => part.uri === uri));
    mockRequests.push({ ...request, filesThere });
    // One of four, which the first test expects to arrive as the fraction 0.25.
    request.onProgress?.(1, 4);
    const { status, body } = mockAnswers.shift()!;
    return { ok: status >= 200 && status < 300, status, json: () => body };
  },
}));
jest.mock('@/Device/library', () => ({}));
jest.mock('@/Device/pageReader', () => ({}));

const picture = (name: string, more = {}) => ({
  uri: `file:///${name}`,
  resourceType: 'IMAGE',
  width: 4000,
  height: 3000,
  ...more,
});
const video = (mediaQuality?: string) => ({ uri: 'file:///film.mov', resourceType: 'VIDEO', mediaQuality });
const stored = { status: 200, body: [{ id: 1 }] };
const describeParts = () => mockRequests[0].parts.map(({ name, type }) => `${name} ${type}`);

// Restoring matters for the spies on session, which would otherwise keep answering in later tests.
beforeEach(() => {
  mockWritten.clear();
  mockAnswers.length = 0;
  mockRequests.length = 0;
  jest.restoreAllMocks();
});

test('one request carries all files in the order of the post, and the copies go afterwards', async () => {
  mockAnswers.push(stored);
  const onProgress = jest.fn();
  // Pictures are prepared before videos, and the slow one ends after b.png, so the parts are
  // finished in the order 2, 1, 0 and must be sorted back. The audio item is of neither kind and
  // is left out. The heic becomes a jpeg, while the png keeps its format.
  const medias = [video(), picture('slow.heic'), picture('b.png'), { uri: 'x', resourceType: 'AUDIO' }];
  const response = await uploadMedia({ url: 'https://media', medias, onProgress });

  expect(response.json()).toEqual([{ id: 1 }]);
  expect(describeParts()).toEqual([
    'film-small.mp4 video/mp4',
    'slow-small.jpeg image/jpeg',
    'b-small.png image/png',
  ]);
  expect(mockRequests[0]).toMatchObject({ url: 'https://media?', filesThere: true });
  expect(onProgress).toHaveBeenCalledWith(0.25);
  expect(mockWritten.size).toBe(0);
});

test('a chat sends the original video itself and never deletes it', async () => {
  // Puts the user's own film among the known files, so that deleting it would show below.
  mockWritten.add('file:///film.mov');
  mockAnswers.push(stored);
  await uploadMedia({ url: 'm', medias: [video('ORIGINAL'), picture('a.jpg')], isCompress: false });
  // Without compression the film goes out under its own address, so it is never reported as
  // temporary. The picture is still written anew, in full size, and that copy is removed
  // afterwards.
  expect(describeParts()).toEqual(['film.mov video/mov', 'a-full.jpeg image/jpeg']);
  expect(mockRequests[0].url).toBe('m?media_quality=ORIGINAL');
  expect([...mockWritten]).toEqual(['file:///film.mov']);
});

// Success takes both a good status and a list in the body: the second row has only the list, the
// third only the status. A message in the body goes before the one made up from the status.
test.each([
  [{ status: 413, body: null }, 'UPLOAD_FAILED_413'],
  [{ status: 500, body: [{ id: 1 }] }, 'UPLOAD_FAILED_500'],
  [{ status: 200, body: { count: 1 } }, 'UPLOAD_FAILED_200'],
  [{ status: 200, body: { message: 'FILE_TOO_LARGE' } }, 'FILE_TOO_LARGE'],
  [{ status: 0, body: null }, 'UPLOAD_FAILED_0'],
])('%j is a failure with a message', async (answer, message) => {
  mockAnswers.push(answer);
  const response = await uploadMedia({ medias: [picture('a.jpg')] });
  expect(response.ok).toBe(false);
  expect(response.json()).toEqual({ message });
  expect(mockWritten.size).toBe(0);
});

test('a file that cannot be read stops the upload and leaves nothing behind', async () => {
  // The broken picture fails at once while the slow one is still being written in another lane.
  // Preparing waits for all lanes before it throws, so the late copy is known by then and can be
  // removed. The video is never begun.
  const medias = [picture('broken.jpg'), picture('slow.jpg'), video()];
  await expect(uploadMedia({ medias })).rejects.toThrow('unreadable');
  expect(mockRequests).toHaveLength(0);
  expect(mockWritten.size).toBe(0);
});

test('what is still being prepared at log-out does not go out as the next user', async () => {
  const signIn = (currentUserId: number) =>
    setStoreHandle({ getState: () => ({ profile: { currentUserId } }), dispatch: () => undefined });
  signIn(1);
  const sending = uploadMedia({ medias: [picture('slow.jpg')] });
  // The user changes while the picture still takes its 20 ms, so the upload began as user 1 and
  // would go out as user 2.
  signIn(2);
  await expect(sending).rejects.toThrow('signed out');
  expect(mockRequests).toHaveLength(0);
  expect(mockWritten.size).toBe(0);
});

describe('an expired token', () => {
  const expired = { status: 401, body: { error: { message: 'EXPIRED_ACCESS_TOKEN' } } };

  test('is renewed once, and the same files go out again', async () => {
    jest.spyOn(session, 'getToken').mockReturnValue('old');
    setStoreHandle({ getState: () => ({ profile: { token: 'old' } }), dispatch: () => undefined });
    const renew = jest.spyOn(session, 'renew').mockResolvedValue('new');
    // The first request is refused and the second, with the new token, is stored.
    mockAnswers.push(expired, stored);
    const response = await uploadMedia({ medias: [picture('a.jpg')] });
    expect(response.ok).toBe(true);
    expect(mockRequests.map(({ headers }) => headers?.Authorization)).toEqual(['Bearer old', 'Bearer new']);
    expect(mockRequests[1]).toMatchObject({ parts: mockRequests[0].parts, filesThere: true });

    // Here the new token is refused as well. There is no third request, and the refusal goes to
    // the caller. The two renewals counted below are one for each upload.
    mockAnswers.push(expired, expired);
    const refused = await uploadMedia({ medias: [picture('a.jpg')] });
    expect(refused.json()).toEqual({ message: 'EXPIRED_ACCESS_TOKEN' });
    expect(renew).toHaveBeenCalledTimes(2);
  });

  test('that cannot be renewed is a failure', async () => {
    jest.spyOn(session, 'renew').mockResolvedValue(null);
    // One answer is enough: without a new token nothing is sent again, and a second request would
    // find the queue empty.
    mockAnswers.push(expired);
    expect((await uploadMedia({ medias: [picture('a.jpg')] })).ok).toBe(false);
  });
});
