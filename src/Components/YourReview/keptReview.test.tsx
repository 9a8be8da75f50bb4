import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { lifecycle } from '@/Device/lifecycle';
import { startStore } from '@/State/testStore';

import { useYourReviewLogic } from './YourReview.logic';

jest.mock('@/Components/QuestionModal/useLeaveQuestion', () => ({ useLeaveQuestion: () => ({}) }));

test('a review is there again after the system has ended the app, but not after the user has left it', () => {
  const onState = jest.spyOn(lifecycle, 'onState');
  const store = startStore({});
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const open = () => renderHook(() => useYourReviewLogic({ whereId: 1 }), { wrapper });
  const content = ({ result }: ReturnType<typeof open>) => result.current.form.values.content;

  const first = open();
  act(() => first.result.current.form.setValues({ content: 'Ngon' }));
  act(() => onState.mock.calls.forEach(([tell]) => tell('background')));
  const again = open();
  expect(content(again)).toBe('Ngon');
  again.unmount();
  expect(content(open())).toBe('');
});
