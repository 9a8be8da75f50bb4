/*
 * Checks which calls reach a map view, using a fake whose methods only record them. `createMap`
 * joins a new view and a new handler through `assignRef`, so no calls carry over between tests;
 * the last test leaves that step out.
 */
import { MapHandler } from './mapHandler';

jest.mock('@/Constants/maps', () => ({ LOCATION_ADDRESS: { latitudeDelta: 0.2, longitudeDelta: 0.1 } }));

const hoian = { latitude: 15.88, longitude: 108.33 };

const createMap = () => {
  const view = {
    animateToRegion: jest.fn(),
    animateCamera: jest.fn(),
    fitToCoordinates: jest.fn(),
    getCamera: jest.fn(),
    getBoundaries: jest.fn(),
    takeSnapshot: jest.fn(),
  };
  const handler = new MapHandler();
  handler.assignRef(view);
  return { view, handler };
};

test('only usable input moves the map', async () => {
  const { view, handler } = createMap();
  const callback = jest.fn();
  handler.moveToLocation({ latitude: null, longitude: 1 }, callback);
  // One delta is missing, so this is no complete region.
  handler.animateToRegion({ ...hoian, latitudeDelta: 1 });
  handler.moveToRegion(null);
  // Both entries are filtered out, and an empty list is not passed on.
  handler.fitToCoordinates([null, { latitude: 1 }]);
  await handler.animateCamera(undefined);
  for (const operation of Object.values(view)) expect(operation).not.toHaveBeenCalled();
  expect(callback).not.toHaveBeenCalled();

  // The extra `name` must not reach the view: the expected centre holds the two coordinates only.
  // The other expected numbers are the defaults of `moveToLocation`.
  handler.moveToLocation({ ...hoian, name: 'Hội An' } as typeof hoian, callback);
  expect(view.animateCamera).toHaveBeenCalledWith({ altitude: 2000, zoom: 10, center: hoian }, 500);
  expect(callback).toHaveBeenCalledTimes(1);
});

test('a camera falls back to its own position and keeps the zoom when none is given', async () => {
  const { view, handler } = createMap();
  // Zero counts as not given: the latitude 0 gives way to 16, while the longitude 108 of `center`
  // wins over 1.
  await handler.animateCamera({
    center: { latitude: 0, longitude: 108 },
    latitude: 16,
    longitude: 1,
    zoom: 0,
  });
  const [camera] = view.animateCamera.mock.calls[0];
  expect(camera.center).toEqual({ latitude: 16, longitude: 108 });
  // The key itself must be absent, not just undefined.
  expect(camera).not.toHaveProperty('zoom');
});

test('without a view nothing happens', async () => {
  const handler = new MapHandler();
  handler.moveToCenterLocation(hoian);
  await expect(handler.getMapBoundaries()).resolves.toBeNull();
  await expect(handler.takeSnapshot({ width: 1, height: 1 })).resolves.toBeUndefined();
});
