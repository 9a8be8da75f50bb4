import { links } from '@/Device/links';
import { LatLng, type Coordinate, type Point } from './coordinates';

type Parameter = { key: string; value: string };

type DirectionsRequest = {
  destination?: Point | null;
  source?: Point | null;
  params?: readonly Parameter[];
  waypoints?: readonly Coordinate[];
};

/** Shows the way in the map app that the device has chosen for such links, or else in the browser. */
const DIRECTIONS_PAGE = 'https://www.google.com/maps/dir/?api=1';

const isOnEarth = (point?: Point | null) =>
  LatLng.validate(point) && Math.abs(point.latitude) <= 90 && Math.abs(point.longitude) <= 180;

export const getDirections = async ({
  destination,
  source,
  params = [],
  waypoints = [],
}: DirectionsRequest) => {
  const all = [...params];
  if (isOnEarth(destination)) all.push({ key: 'destination', value: LatLng.toString(destination) });
  if (isOnEarth(source)) all.push({ key: 'origin', value: LatLng.toString(source) });
  if (waypoints.length > 0)
    all.push({ key: 'waypoints', value: waypoints.map((point) => LatLng.toString(point)).join('|') });

  const link = [DIRECTIONS_PAGE, ...all.map(({ key, value }) => `${key}=${value}`)].join('&');
  if (!(await links.canOpen(link)) || !(await links.open(link)))
    throw new Error(`Could not open the url: ${link}`);
};
