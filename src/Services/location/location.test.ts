/*
 * Checks how addresses and routes are built from answers of the service, with the query function
 * and the warning replaced by mocks. Each test queues one answer or failure before the call that
 * uses it up.
 */
import { formatPositionData, getPositionInfo } from './geocoding';
import { getDirectionPosition } from './route';

const mockQuery = jest.fn();
const mockWarn = jest.fn();
// The arrow function looks mockQuery up only when a query is made. The imports above run before
// that constant has its value, so handing it over directly would fail.
jest.mock('@/Services/graphql/requests', () => ({ query: (...given: unknown[]) => mockQuery(...given) }));
jest.mock('@/Utils/flashMessage', () => ({ showWarningMessage: () => mockWarn() }));

const part = (longName: string, ...types: string[]) => ({ longName, types });

test('an address is read from the nearest result, its ward from any', async () => {
  // The first result names no ward, so it comes from the second. The second one's route is
  // ignored, since all other parts are read from the first result alone.
  const results = [
    {
      addressComponents: [
        part('12', 'street_number'),
        part('Bạch Đằng', 'route'),
        part('Việt Nam', 'country'),
      ],
    },
    {
      addressComponents: [part('Hải Châu 1', 'political', 'administrative_area_level_3'), part('x', 'route')],
    },
  ];
  const address = { houseNumber: '12', street: 'Bạch Đằng', ward: 'Hải Châu 1', country: 'Việt Nam' };
  expect(formatPositionData(results)).toEqual({ ...address, district: '', province: '' });

  // The failed query is swallowed and gives the same six empty parts as an answer without results.
  mockQuery.mockRejectedValueOnce(new Error('no network'));
  const empty = { houseNumber: '', street: '', ward: '', district: '', province: '', country: '' };
  expect(await getPositionInfo({ latitude: 1, longitude: 2 })).toEqual(empty);
});

describe('a route', () => {
  const origin = { latitude: 38, longitude: -120 };
  const destination = { latitude: 44, longitude: -126 };
  const answer = (points: string) => ({
    getDirection: {
      data: [{ overviewPolyline: { points }, legs: [{ distance: { text: '9 km', value: 9000 } }] }],
    },
  });

  test('runs from the origin over its points to the destination', async () => {
    mockQuery.mockResolvedValueOnce(answer('_p~iF~ps|U_ulLnnqC_mqNvxq`@'));
    const route = await getDirectionPosition({ origin, destination });
    // No mode was given, so walking is filled in, and both positions travel as text with the
    // latitude first.
    expect(mockQuery.mock.lastCall?.[1]).toEqual({
      filter: { mode: 'WALKING', origin: '38,-120', destination: '44,-126' },
    });
    // The three decoded points stand between the exact ends that were asked for, which makes five.
    expect(route.polylineCoords).toEqual([
      origin,
      { latitude: 38.5, longitude: -120.2 },
      { latitude: 40.7, longitude: -120.95 },
      { latitude: 43.252, longitude: -126.453 },
      destination,
    ]);
    // The mean of all five latitudes: 204.452 / 5 = 40.8904.
    expect(route.polylineCenter?.latitude).toBeCloseTo(40.89, 2);
    expect(route.polylineInformation.distance?.value).toBe(9000);
  });

  test('without points warns and is empty', async () => {
    // An answer without points counts as no route, although the query itself succeeded and even
    // names a distance.
    mockQuery.mockResolvedValueOnce(answer(''));
    expect(await getDirectionPosition({ origin, destination })).toEqual({
      polylineCoords: [],
      polylineInformation: {},
    });
    expect(mockWarn).toHaveBeenCalledTimes(1);
  });
});
