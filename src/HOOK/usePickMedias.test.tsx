import { act, renderHook } from '@testing-library/react-native';

import { push } from '@/Navigation/service';
import type { MediaItem } from '@/Utils/mediaItem';

import { usePickMedias } from './usePickMedias';

jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  push: jest.fn(),
}));

const stored: MediaItem[] = [
  { id: 1, url: 'a.jpg', resourceType: 'IMAGE' },
  { id: 2, url: 'b.mp4', resourceType: 'VIDEO' },
];
const photo = (id: string): MediaItem => ({ id, uri: `file:///${id}.jpg`, resourceType: 'IMAGE' });

test('what is on the server stays and takes room; what was picked before is replaced', async () => {
  let medias = [...stored, photo('x')];
  const onChange = (changed: MediaItem[]) => {
    medias = changed;
  };
  const { result } = renderHook(() => usePickMedias({ medias, onChange }));
  act(() => result.current());
  const [, given] = jest.mocked(push).mock.lastCall as [string, Record<string, any>];
  expect(given).toMatchObject({
    mediaLimit: 38,
    videoLimit: 0,
    videoMaxTime: 600,
    initializeMediaSelected: [photo('x')],
  });
  await act(() => given.onSelectedMedias([photo('x'), photo('y')]));
  expect(medias.map(({ id }) => id)).toEqual([1, 2, 'x', 'y']);
});
