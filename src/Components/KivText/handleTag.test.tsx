/*
 * Checks which screen a mention opens, with navigation replaced by mocks and 42 as the current
 * user's id.
 */
import { handleTag } from './handleTag';

/**
 * Jest lifts `jest.mock` above these lines and lets its factory use outer variables only if their
 * names begin with `mock`. The arrow functions below read them at the call, when they are set.
 */
const mockNavigate = jest.fn();
const mockPush = jest.fn();
jest.mock('@/Navigation/service', () => ({
  ROUTE_NAME: jest.requireActual('@/Navigation/service/routeNames').ROUTE_NAME,
  navigate: (...given: unknown[]) => mockNavigate(...given),
  push: (...given: unknown[]) => mockPush(...given),
}));
jest.mock('@/Utils/currentUser', () => ({ getCurrentUserId: () => 42 }));

beforeEach(() => jest.clearAllMocks());

test('the own name opens the profile tab, another one a profile on top', () => {
  handleTag('Hi @[An](userId:42)');
  expect(mockNavigate).toHaveBeenCalledWith('TAB_PROFILE', { screen: 'PROFILE', params: { userId: 42 } });
  handleTag('Hi @[ Bình ]( userId : 7 )');
  expect(mockPush).toHaveBeenCalledWith('OTHER_PROFILE', { userId: 7, isGoBack: true });
});

test('only the first mention counts', () => {
  handleTag('&[Hồ Gươm](whereId:5) @[An](userId:42)');
  expect(mockPush.mock.calls).toEqual([['LOCATION_DETAIL', { data: { locationType: 'WHERE', whereId: 5 } }]]);
});

// Objects inherit `constructor`, so looking the key up in a plain object would find something.
test.each(['no mention', '@[An](userId:0)', '&[X](otherId:5)', '&[X](constructor:5)'])(
  '%s opens nothing',
  (text) => {
    handleTag(text);
    expect(mockNavigate).not.toHaveBeenCalled();
    expect(mockPush).not.toHaveBeenCalled();
  },
);
