import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { lifecycle } from '@/Device/lifecycle';
import type { AppState } from '@/Device/lifecycle/types';
import { setLocale } from '@/Locales';
import { startStore } from '@/State/testStore';
import { TextDraftActions, type FormDraft } from '@/State/TextDraft';
import { setAppFlashHost } from '@/Utils/flashMessage';

import { useKeptForm } from './useKeptForm';

const place = { name: '', guide: 'Bring it', medias: [] as { id?: number; uri?: string }[] };

type Drafts = Record<string, FormDraft>;

/** An app in which the form can be opened, also more than once. `found` has what was kept before it started. */
const start = (found: Drafts = {}) => {
  const listeners = new Set<(state: AppState) => void>();
  jest.spyOn(lifecycle, 'onState').mockImplementation((changed) => {
    listeners.add(changed);
    return () => listeners.delete(changed);
  });
  const store = startStore({});
  for (const [key, draft] of Object.entries(found)) store.dispatch(TextDraftActions.keepForm({ key, draft }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return {
    open: (record = place) => renderHook(() => useKeptForm('place-1', record, () => ({})), { wrapper }),
    turn: (state: AppState) => act(() => listeners.forEach((changed) => changed(state))),
    getDrafts: () => store.getState().textDraft.formJson,
  };
};

test('what was changed before the system ended the app stands over the record as it is by then', () => {
  const before = start();
  const { result } = before.open();
  act(() => result.current.setValues({ name: 'Quán mới' }));
  before.turn('background');

  const after = start(before.getDrafts());
  const { result: found } = after.open({ ...place, guide: 'Show it' });
  expect(found.current).toMatchObject({ values: { name: 'Quán mới', guide: 'Show it' }, isChanged: true });
  // The text is the first form's: one that opens above it is another one.
  expect(after.open().result.current.isChanged).toBe(false);
});

test('an empty form of the same kind on another tab leaves what was written in the first', () => {
  const app = start();
  const { result } = app.open();
  app.open();
  act(() => result.current.setValues({ name: 'Quán mới' }));
  app.turn('background');
  expect(app.getDrafts()).toEqual({ 'place-1': { name: 'Quán mới' } });
});

test.each(['left', 'sent', 'looked at again'])('a form that was %s leaves nothing behind', (end) => {
  const app = start();
  const { result, unmount } = app.open();
  act(() => result.current.setValues({ name: 'Quán mới' }));
  app.turn('background');
  if (end === 'left') unmount();
  if (end === 'sent') act(() => result.current.forget());
  if (end === 'looked at again') app.turn('active');
  else app.turn('background');
  expect(app.getDrafts()).toEqual({});
});

test('a form that has lost its pictures says so', () => {
  setLocale('en');
  const banners: unknown[] = [];
  setAppFlashHost(({ message }) => banners.push(message));
  start({ 'place-1': { medias: [], hasLostMedias: true } }).open();
  expect(banners).toEqual(['The photos and videos of this draft are gone. Please pick them again.']);
});
