import { act, renderHook } from '@testing-library/react-native';
import type { View } from 'react-native';

import { push } from '@/Navigation/service';

import { useShareMultipleMediaLayout } from './useShareMultipleMediaLayout';

jest.mock('@/Navigation/service', () => ({
  push: jest.fn(),
  ROUTE_NAME: { MEDIA_VIEWER_WITHIN_ANIMATION_SPEC: 'VIEWER' },
}));

const medias = [{ id: 'a' }, { id: 'b' }, { id: 'c' }];
const thumbnailAt = (pageX: number) =>
  ({ measure: (tell: (...place: number[]) => void) => tell(0, 0, 50, 60, pageX, 9) }) as unknown as View;

beforeEach(() => jest.mocked(push).mockClear());

test('the viewer opens from the pressed thumbnail and goes back to the one that it shows last', () => {
  const { result } = renderHook(() => useShareMultipleMediaLayout({ medias }));
  medias.forEach((_, index) => result.current.assignRef(index)(thumbnailAt(index * 100)));

  act(() => result.current.onPressMedia(1)());
  const [route, params] = jest.mocked(push).mock.calls[0];
  expect([route, params]).toMatchObject(['VIEWER', { medias, initialIndex: 1 }]);
  const { animationSpec, onChangeIndex } = params as {
    animationSpec: { get: () => object };
    onChangeIndex: (index: number) => void;
  };
  expect(animationSpec.get()).toMatchObject({ width: 50, height: 60, pageX: 100, pageY: 9 });

  act(() => onChangeIndex(2));
  expect(animationSpec.get()).toMatchObject({ pageX: 200 });
});

test('a press on a thumbnail that is not there opens nothing', () => {
  const { result: viewer } = renderHook(() => useShareMultipleMediaLayout({ medias }));
  act(() => viewer.current.onPressMedia(0)());
  expect(push).not.toHaveBeenCalled();
});
