import { act, renderHook } from '@testing-library/react-native';

import type { PostDraft } from '@/State/PostDraft';

import type { CreatePostParams } from './types';
import { usePostDraft } from './usePostDraft';
import { useSubmission } from './useSubmission';

const mockDispatch = jest.fn();
const mockListeners: (() => void)[] = [];
const mockNavigation = {
  addListener: (_: string, listener: () => void) => {
    mockListeners.push(listener);
    return () => undefined;
  },
  getState: () => ({ key: 'stack', routes: [] }),
  dispatch: jest.fn(),
};
let mockFound: (place?: object) => void;
let mockIsCreating = false;
jest.mock('@react-navigation/native', () => ({
  StackActions: jest.requireActual('@react-navigation/native').StackActions,
  useNavigation: () => mockNavigation,
  useRoute: () => ({ key: 'own' }),
}));
jest.mock('react-redux', () => ({
  ...jest.requireActual('react-redux'),
  useStore: () => ({ dispatch: mockDispatch }),
}));
jest.mock('@/Navigation/service', () => ({ navigate: jest.fn(), ROUTE_NAME: {} }));
jest.mock('@/Utils/storeReaders', () => ({
  ...jest.requireActual('@/Utils/storeReaders'),
  getCreatePostLoading: () => mockIsCreating,
}));
jest.mock('@/Utils/position', () => ({
  checkPermissionAndGetMyCoordinate: () =>
    new Promise((resolve) => {
      mockFound = resolve;
    }),
}));

const empty: PostDraft = { content: '', accessType: 'PUBLIC', medias: [], tagUser: [] };
const leave = jest.fn();
const open = (draft: Partial<PostDraft>, params: CreatePostParams = {}) =>
  renderHook(() =>
    useSubmission({
      draft: { ...empty, ...draft },
      params: { postType: 'EXPERIENCE', showOnMode: 'PROFILE', ...params },
      creatorId: 1,
      leave,
      send: usePostDraft(params, undefined),
    }),
  ).result;
const press = (screen: ReturnType<typeof open>) => act(() => void screen.current.handlers.ON_NEXT());
const find = (place?: object) => act(async () => mockFound(place));
const sent = () =>
  mockDispatch.mock.calls.flatMap(([{ type, payload }]) => (type.startsWith('Post/') ? payload : []));

beforeEach(() => {
  jest.clearAllMocks();
  mockListeners.length = 0;
  mockIsCreating = false;
});

test('however often it is pressed, one post goes out, with the position, and the screen closes once', async () => {
  const screen = open({ content: 'Huế' });
  press(screen);
  press(screen);
  expect([screen.current.isSending, leave.mock.calls.length]).toEqual([true, 0]);
  await find({ latitude: 16, longitude: 107 });
  expect(sent()).toMatchObject([{ content: 'Huế', showOnMode: 'PROFILE', myCoordinates: { latitude: 16 } }]);
  expect([screen.current.isSending, leave.mock.calls.length]).toEqual([false, 1]);
});

test('nothing goes out once the user has begun to leave, or while another post is on its way', async () => {
  const screen = open({ content: 'Huế' });
  press(screen);
  act(() => mockListeners.forEach((tell) => tell()));
  await find();
  press(screen);
  mockIsCreating = true;
  await find();
  press(screen);
  expect([sent(), leave.mock.calls, screen.current.isSending]).toEqual([[], [], false]);
});

test.each<[string, Partial<PostDraft>, CreatePostParams, object | undefined]>([
  ['blanks', { content: ' \n ' }, { postIdEdit: 5 }, undefined],
  [
    'a shared post without words',
    {},
    { postIdEdit: 5, postType: 'SHARED' },
    { input: { backgroundPost: {} } },
  ],
  [
    'the review of a shop',
    { content: 'Ngon', location: { id: 3, storeId: 3 } },
    { postIdEdit: 5, postType: 'REVIEW', rattingPoints: 40, location: { id: 3, storeId: 3 } },
    { id: 5, input: { point: 40, tagPostRequest: { userIds: [], storeId: 3 } } },
  ],
  [
    'people and a place',
    { content: 'Vui', tagUser: [{ id: 2 }, { id: 7 }], location: { id: 9, foodId: 4, whereId: null } },
    { postIdEdit: 5 },
    { input: { tagPostRequest: { userIds: [2, 7], foodId: 4 } } },
  ],
])('a change to %s', (_, draft, params, expected) => {
  press(open(draft, params));
  expect(sent()).toMatchObject(expected ? [expected] : []);
  expect(sent()).toHaveLength(expected ? 1 : 0);
});
