import type MapView from 'react-native-maps';
import { files } from '../files';
import type { MapHandle } from './types';

type View = Pick<MapView, 'getCamera' | 'getMapBoundaries' | 'takeSnapshot'>;

/** What the map shows. */
async function readRegion(view: View) {
  const { center } = await view.getCamera();
  const { northEast, southWest } = await view.getMapBoundaries();
  const width = northEast.longitude - southWest.longitude;
  return {
    ...center,
    latitudeDelta: northEast.latitude - southWest.latitude,
    // Across the line where the dates meet, the east has the smaller number.
    longitudeDelta: width > 0 ? width : width + 360,
  };
}

/** Apple's map puts it among the documents of the app, where it would stay for good and go into backups. */
async function moveToCache(path: string) {
  const uri = `file://${path}`;
  const moved = await files.copy(uri, path.slice(path.lastIndexOf('/') + 1));
  await files.remove(uri);
  return moved;
}

/** Apple's map takes a picture of the ocean unless it is told where to look, and gives a path for the address. */
export async function takeSnapshot(view: View, options: Parameters<MapHandle['takeSnapshot']>[0]) {
  const region = await readRegion(view);
  const file = await view.takeSnapshot({ ...options, region, format: 'jpg', result: 'file' });
  return file.startsWith('/') ? moveToCache(file) : file;
}
