import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { VideoPlayerHandle } from '@/Components/VideoPlayerPreload';
import { RESOURCE_TYPE } from '@/Config/posts';
import { video } from '@/Device/video';
import type { PlayerStatus } from '@/Device/video/types';
import { BackUpUserActionSelectors } from '@/State/BackUpUserAction';
import { startStore } from '@/State/testStore';

import { MediaLayout, type MediaLayoutProps } from '.';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
const mockNavigation = { isFocused: () => true, addListener: () => () => undefined };

jest.mock('@/Device/video', () => ({ video: { createPlayer: jest.fn() }, VideoView: 'VideoView' }));
let report: (status: Partial<PlayerStatus>) => void;
const setMuted = jest.fn();
jest.mocked(video.createPlayer).mockImplementation(() => {
  const nothing = () => undefined;
  return {
    play: nothing,
    pause: nothing,
    seek: nothing,
    release: nothing,
    setMuted,
    status: nothing as never,
    whenLoaded: nothing as never,
    onStatus(heard) {
      report = (status) =>
        heard({
          isLoaded: true,
          isPlaying: true,
          isBuffering: false,
          positionMs: 0,
          durationMs: 60_000,
          didJustFinish: false,
          ...status,
        });
      return nothing;
    },
  };
});

const photo = { url: 'https://a.b/photo.jpg', resourceType: RESOURCE_TYPE.IMAGE, width: 3, height: 2 };
const clip = (name: string) => ({
  url: `https://a.b/${name}.mp4`,
  resourceType: RESOURCE_TYPE.VIDEO,
  width: 9,
  height: 16,
});

const show = (props: MediaLayoutProps) => {
  const store = startStore({});
  const draw = (given: MediaLayoutProps) => (
    <Provider store={store}>
      <MediaLayout {...given} />
    </Provider>
  );
  render(draw(props));
  return { store, change: (given: MediaLayoutProps) => screen.rerender(draw(given)) };
};

test.each([
  [0, 0, null],
  [1, 1, null],
  [7, 7, null],
  [9, 7, '+2'],
])('%i media have %i tiles', (count, tiles, rest) => {
  const onPress = jest.fn();
  show({ mediaList: Array(count).fill(photo), onPress });
  const buttons = screen.queryAllByRole('button');
  expect(buttons).toHaveLength(tiles);
  expect(screen.queryByText(/\+/)?.props.children ?? null).toBe(rest);
  buttons.forEach((button) => fireEvent.press(button));
  expect(onPress.mock.calls.flat()).toEqual(buttons.map((_, index) => index));
});

test.each([
  [photo, 1.5],
  // As the server sends those of places and prices.
  [{ url: photo.url, metadata: '{"width":1600,"height":800}' }, 2],
])('a single photo keeps its proportions: %j', (media, aspectRatio) => {
  show({ mediaList: [media] });
  expect(screen.root).toHaveStyle({ aspectRatio });
});

test('a row that shows another video leaves the position with the first one', () => {
  let player: VideoPlayerHandle | null = null;
  const videoRef = (handle: VideoPlayerHandle | null) => {
    player = handle;
  };
  const { store, change } = show({ mediaList: [clip('first')], videoRef });
  act(() => player?.play());
  act(() => report({ positionMs: 8000 }));

  change({ mediaList: [clip('second')], videoRef });
  act(() => player?.play());
  const timeOf = BackUpUserActionSelectors.selectBackupPlayTime(store.getState());
  expect([timeOf(clip('first').url), timeOf(clip('second').url)]).toEqual([8000, 0]);
  const starts = jest
    .mocked(video.createPlayer)
    .mock.calls.map(([uri, options]) => [uri, options?.positionMs]);
  expect(starts).toEqual([
    [clip('first').url, 0],
    [clip('second').url, 0],
  ]);
});

test('sound that is turned on once stays on for the next video', () => {
  let player: VideoPlayerHandle | null = null;
  const { change } = show({ mediaList: [clip('loud')] });
  fireEvent.press(screen.getByRole('button', { name: 'Turn sound on' }));
  change({
    mediaList: [clip('next')],
    videoRef: (handle) => {
      player = handle;
    },
  });
  act(() => player?.play());
  expect(jest.mocked(video.createPlayer).mock.lastCall?.[1]).toMatchObject({ muted: false });
});
