/*
 * Asks the service for the way between two positions and turns its first route into points for a
 * map, their centre and the distance. A failed query, an answer without a route and a route
 * without points all end in the same catch, so callers get an empty route and never a rejection.
 */
import { ErrorCode } from '@/Config/errorCodes';
import { DIRECTION_MODE } from '@/Config/placeLists';
import { t } from '@/Locales';
import { GET_DIRECTION_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { LatLng, type Coordinate } from '@/Utils/coordinates';
import { showWarningMessage } from '@/Utils/flashMessage';
import { decodePolyline } from '@/Utils/polyline';

type RouteRequest = { origin: Coordinate; destination: Coordinate; mode?: DIRECTION_MODE };

type Route = {
  polylineCoords: Coordinate[];
  /**
   * Absent when there is no route.
   */
  polylineCenter?: Coordinate;
  polylineInformation: { distance?: { text?: string | null; value?: number | null } | null };
};

/**
 * The plain mean of the points, not the middle of the way: a stretch with many points pulls it
 * over. It needs at least one point, as none would give NaN.
 */
const getCenter = (points: Coordinate[]): Coordinate => {
  const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
  return {
    latitude: mean(points.map(({ latitude }) => latitude)),
    longitude: mean(points.map(({ longitude }) => longitude)),
  };
};

/** The way between two positions. Without one the user is told, and the route is empty. */
export const getDirectionPosition = async ({
  origin,
  destination,
  mode = DIRECTION_MODE.WALKING,
}: RouteRequest): Promise<Route> => {
  try {
    const filter = { mode, origin: LatLng.toString(origin), destination: LatLng.toString(destination) };
    const { getDirection } = await query(GET_DIRECTION_QUERY, { filter });
    const [route] = getDirection.data ?? [];
    const points = decodePolyline(route?.overviewPolyline?.points ?? '');
    // Caught below, so this code never reaches the caller; it only leads to the warning.
    if (points.length === 0) throw new Error(ErrorCode.OBJECT_NOT_FOUND);

    // The ends are added so that the line reaches the very positions asked for.
    const polylineCoords = [origin, ...points, destination];
    return {
      polylineCoords,
      polylineCenter: getCenter(LatLng.getValidCoordinates(polylineCoords)),
      polylineInformation: route?.legs?.[0] ?? {},
    };
  } catch {
    showWarningMessage({ message: t('direction.warning') });
    return { polylineCoords: [], polylineInformation: {} };
  }
};
