import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import { formatLocationFromLocationAddedJson, type PlanLocationRow } from '@/State/CreatePlan';
import type { PlanRecord } from '@/State/Plan';
import { PostActions } from '@/State/Post';
import { startStore } from '@/State/testStore';
import { setAppFlashHost } from '@/Utils/flashMessage';
import { setStoreHandle } from '@/Utils/storeHandle';

import type { Props } from '.';
import { useSubmission } from './useSubmission';
import { mapPropsToValues } from './values';

const mockPush = jest.fn();
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  push: (...given: unknown[]) => mockPush(...given),
}));
const mockLeave = jest.fn();
jest.mock('@/Components/QuestionModal/useLeaveQuestion', () => ({
  useLeaveQuestion: () => ({ leave: mockLeave }),
}));

test.each([
  ['leads to its post', true, false, [1, []]],
  ['says why it leads to none while another post is on its way', true, true, [0, ['Post Creating']]],
  ['is announced to who has gone on meanwhile', false, false, [0, ['Plan created successfully']]],
])('a plan made to be shared %s', async (_, isStillThere, isPosting, expected) => {
  setLocale('en');
  mockPush.mockClear();
  mockLeave.mockImplementation((go: () => void) => isStillThere && go());
  const banners: unknown[] = [];
  setAppFlashHost(({ message }) => banners.push(message));
  const store = startStore({ createPost: () => new Promise(() => {}) });
  setStoreHandle(store);
  if (isPosting) store.dispatch(PostActions.createPostRequest({ postType: 'EXPERIENCE', medias: [] }));

  const place = { listId: 'a', hour: '08:00' } as PlanLocationRow;
  const locationAddedList = formatLocationFromLocationAddedJson({ 0: [place] }, 1);
  const initial = { ...mapPropsToValues({ currencyIdDefault: '1', locationAddedList }), planName: 'Huế' };
  const plan = { id: 3, totalLocations: 1 } as PlanRecord;
  const createPlan: Props['createPlan'] = ({ callback }) => callback!(undefined, plan);
  const props = { isAllowCreateSharePlan: true, createPlan } as Props;
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(
    () => useSubmission({ props, initial, isReady: true, confirm: async () => true, saveDraft: () => {} }),
    { wrapper },
  );
  await act(async () => result.current.submit(false));
  expect([mockPush.mock.calls.length, banners]).toEqual(expected);
});
