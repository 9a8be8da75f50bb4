import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { lifecycle } from '@/Device/lifecycle';
import { startStore } from '@/State/testStore';
import { TextDraftActions } from '@/State/TextDraft';

import { useYourReviewLogic } from './YourReview.logic';

jest.mock('@/Components/QuestionModal/useLeaveQuestion', () => ({ useLeaveQuestion: () => ({}) }));

test('a review is there again after the system has ended the app, with its rating', () => {
  const onState = jest.spyOn(lifecycle, 'onState');
  const start = () => {
    const store = startStore({});
    const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
    return { store, open: () => renderHook(() => useYourReviewLogic({ whereId: 1 }), { wrapper }).result };
  };
  const before = start();
  const { current } = before.open();
  act(() => current.form.setValues({ content: 'Ngon' }));
  act(() => current.handlers.ON_CHANGE_RATTING([90]));
  act(() => onState.mock.calls.forEach(([tell]) => tell('background')));

  const after = start();
  for (const [key, draft] of Object.entries(before.store.getState().textDraft.formJson))
    after.store.dispatch(TextDraftActions.keepForm({ key, draft: { ...draft, loading: false } }));
  expect(after.open().current.form.values).toMatchObject({ content: 'Ngon', ratting: 90 });
});
