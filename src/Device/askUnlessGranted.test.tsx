import { camera } from './camera';
import { notifications } from './notifications';
import { screenshot } from './screenshot';

const phone = { isAllowed: true, asked: 0 };
function mockLibrary() {
  const read = async () => ({ granted: phone.isAllowed, canAskAgain: true });
  const ask = () => {
    phone.asked += 1;
    return read();
  };
  return {
    getPermissionsAsync: read,
    requestPermissionsAsync: ask,
    Camera: { getCameraPermissionsAsync: read, requestCameraPermissionsAsync: ask },
  };
}
jest.mock('expo-camera', () => mockLibrary());
jest.mock('expo-notifications', () => mockLibrary());
jest.mock('expo-screen-capture', () => mockLibrary());

test.each(Object.entries({ camera, notifications, screenshot }))(
  'the system is asked for %s only while it is refused: each question takes the app away',
  async (_, facility) => {
    for (const [isAllowed, asked] of [
      [true, 0],
      [false, 1],
    ] as const) {
      Object.assign(phone, { isAllowed, asked: 0 });
      await facility.requestPermission();
      expect(phone.asked).toBe(asked);
    }
  },
);
