import { network } from '../network';
import { upload } from '.';
import { NO_ANSWER } from './answer';

/** As an iPhone does it: what cannot be sent now waits. */
const mockUpload = jest.fn(() => new Promise(() => undefined));
jest.mock('expo-file-system', () => ({
  FileMode: {},
  Paths: {},
  File: class {
    exists = false;
    create() {}
    open = () => ({ writeBytes() {}, close() {} });
    upload = mockUpload;
  },
}));

jest.mock('../finishInBackground', () => ({ finishInBackground: (work: () => unknown) => work() }));

test('an upload without a line fails at once', async () => {
  jest.spyOn(network, 'onChange').mockImplementation((changed) => {
    changed({ isConnected: false, isInternetReachable: false });
    return () => undefined;
  });
  expect(await upload({ url: 'https://tavuro.test', headers: {}, parts: [] })).toBe(NO_ANSWER);
  expect(mockUpload).not.toHaveBeenCalled();
});
