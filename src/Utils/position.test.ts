import { position } from '@/Device/position';
import { checkPermissionAndGetMyCoordinate } from './position';

jest.mock('@/Device/lifecycle', () => ({ lifecycle: { afterInteractions: (run: () => void) => run() } }));
jest.mock('@/Device/position', () => ({
  position: {
    servicesEnabled: jest.fn(),
    permission: jest.fn(),
    requestPermission: jest.fn(),
    current: jest.fn(),
  },
}));

const device = jest.mocked(position);
const here = { latitude: 16, longitude: 108, heading: 0 };

beforeEach(() => {
  jest.clearAllMocks();
  device.servicesEnabled.mockResolvedValue(true);
  device.permission.mockResolvedValue('granted');
  device.requestPermission.mockResolvedValue('granted');
  device.current.mockResolvedValue({ ...here, isMock: false, isRough: false });
});

test('the user is asked once, and the position comes with the same call', async () => {
  device.permission.mockResolvedValue('undetermined');
  expect(await checkPermissionAndGetMyCoordinate({ options: { enableHighAccuracy: false } })).toEqual(here);
  expect(device.requestPermission).toHaveBeenCalledTimes(1);
  expect(device.current).toHaveBeenCalledWith({
    highAccuracy: false,
    timeoutMs: 15_000,
    maxAgeMs: 3000,
    mayAsk: true,
  });
});

test.each([
  ['services off', () => device.servicesEnabled.mockResolvedValue(false), {}],
  ['blocked', () => device.permission.mockResolvedValue('blocked'), {}],
  ['not asked', () => device.permission.mockResolvedValue('undetermined'), { onlyGetPermission: true }],
  [
    'made up',
    () => device.current.mockResolvedValue({ ...here, isMock: true, isRough: false }),
    { needToCheckMockLocation: true },
  ],
  [
    'rough',
    () => device.current.mockResolvedValue({ ...here, isMock: false, isRough: true }),
    { mustBeExact: true },
  ],
])('%s: the caller can show how to change it', async (_, prepare, request) => {
  prepare();
  await expect(checkPermissionAndGetMyCoordinate(request)).rejects.toThrow(/^PERMISSION_DENIED$/);
  expect(await checkPermissionAndGetMyCoordinate({ ...request, shouldThrowError: false })).toBeUndefined();
  expect(device.requestPermission).not.toHaveBeenCalled();
});

test('other failures reach the caller as they are', async () => {
  device.current.mockRejectedValue(new Error('TIMEOUT'));
  await expect(checkPermissionAndGetMyCoordinate()).rejects.toThrow('TIMEOUT');
});
