import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { lifecycle } from '@/Device/lifecycle';
import type { AppState } from '@/Device/lifecycle/types';
import { setLocale } from '@/Locales';
import { startStore } from '@/State/testStore';
import { TextDraftActions, type FormDraft } from '@/State/TextDraft';
import { listBanners, raiseBanner } from '@/Utils/banners';
import { setAppFlashHost } from '@/Utils/flashMessage';

import { useKeptForm } from './useKeptForm';

const place = { name: '', guide: 'Bring it', days: '1', medias: [] as { id?: number; uri?: string }[] };

type Drafts = Record<string, FormDraft>;

/** An app in which the form can be opened, also more than once. `found` has what was kept before it started. */
const start = (found: Drafts = {}) => {
  const listeners = new Set<(state: AppState) => void>();
  jest.spyOn(lifecycle, 'onState').mockImplementation((changed) => {
    listeners.add(changed);
    return () => listeners.delete(changed);
  });
  const store = startStore({});
  for (const [key, draft] of Object.entries(found))
    store.dispatch(TextDraftActions.keepForm({ key, draft: { ...draft, loading: false } }));
  const leaving = new Set<() => void>();
  const navigation = { addListener: (_: 'blur', leave: () => void) => void leaving.add(leave) };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation as never}>
      <Provider store={store}>{children}</Provider>
    </NavigationContext>
  );
  const answers: ((isSent: boolean) => void)[] = [];
  const send = () => new Promise<boolean>((answer) => answers.push(answer));
  type Given = { given: typeof place; isReady?: boolean };
  const open = (record = place, isReady = true) =>
    renderHook(({ given, ...ready }: Given) => useKeptForm('place-1', given, () => ({}), send, ready), {
      wrapper,
      initialProps: { given: record, isReady },
    });
  return {
    open,
    write: (name = 'Quán mới') => {
      const form = open();
      act(() => form.result.current.setValues({ name }));
      return form;
    },
    answer: (isSent: boolean) => act(async () => answers.shift()!(isSent)),
    turn: (state: AppState) => act(() => listeners.forEach((changed) => changed(state))),
    cover: () => act(() => leaving.forEach((leave) => leave())),
    getDrafts: () => store.getState().textDraft.formJson,
  };
};
const name = ({ result }: ReturnType<ReturnType<typeof start>['open']>) => result.current.values.name;
const submit = ({ result }: ReturnType<ReturnType<typeof start>['open']>) =>
  act(() => void result.current.submit());

test('what was changed before the system ended the app stands over the record, also one that comes late', () => {
  const before = start();
  const { result } = before.open({ ...place, days: '2' });
  act(() => result.current.setValues({ name: 'Quán mới', days: '1' }));
  before.turn('background');

  const after = start(before.getDrafts());
  const { result: found, rerender } = after.open();
  // Put away before the record has come, it is there again all the same.
  after.turn('background');
  expect(after.getDrafts()['place-1']).toMatchObject({ name: 'Quán mới', days: '1' });
  rerender({ given: { ...place, days: '2', guide: 'Show it' } });
  expect(found.current).toMatchObject({
    values: { name: 'Quán mới', days: '1', guide: 'Show it' },
    isChanged: true,
  });
  // The text is the first form's: one that opens above it is another one.
  expect(after.open().result.current.isChanged).toBe(false);
});

test.each([
  ['still has', [{ id: 1 }, { id: 2 }], [{ id: 1 }], false],
  ['has another list than', [{ id: 1 }, { id: 2 }, { id: 3 }], [{ id: 1 }, { id: 2 }, { id: 3 }], true],
  ['has the change of', [{ id: 1 }], [{ id: 1 }], false],
])('a list is there again where the record %s the one that it was made from', (...given) => {
  const [, medias, expected, hasUnfit] = given;
  const before = start();
  const { result } = before.open({ ...place, medias: [{ id: 1 }, { id: 2 }] });
  act(() => result.current.setValues({ medias: [{ id: 1 }] }));
  before.turn('background');
  const { result: found, rerender } = start(before.getDrafts()).open();
  rerender({ given: { ...place, medias } });
  expect([found.current.values.medias, found.current.hasUnfit]).toEqual([expected, hasUnfit]);
});

test('an empty form of the same kind on another tab leaves what was written in the first', () => {
  const app = start();
  app.write();
  app.open();
  app.turn('background');
  expect(app.getDrafts()).toMatchObject({ 'place-1': { name: 'Quán mới' } });
});

test('what could not be sent after its form was left stands in the next one, and meanwhile in none', async () => {
  const app = start();
  const form = app.write();
  submit(form);
  form.unmount();
  expect(name(app.open())).toBe('');
  await app.answer(false);
  expect(name(app.open())).toBe('Quán mới');
});

test('the next form leaves alone what is on its way', async () => {
  const app = start();
  const form = app.write();
  submit(form);
  form.unmount();
  app.write('Quán khác');
  app.turn('background');
  const findAll = () => {
    const { open } = start(app.getDrafts());
    return [open(), open(), open()].map(name);
  };
  expect(findAll()).toEqual(['Quán mới', 'Quán khác', '']);
  await app.answer(false);
  expect(name(app.open())).toBe('Quán mới');
});

test('whoever leaves before the record is there is asked nothing and loses nothing', () => {
  const app = start({ 'place-1': { name: 'Quán mới' } });
  const { result, unmount } = app.open(place, false);
  expect(result.current.isChanged).toBe(false);
  unmount();
  expect(name(app.open())).toBe('Quán mới');
});

test.each(['left', 'sent', 'sent after it was left', 'left after a failure'])(
  'a form that was %s leaves nothing behind',
  async (end) => {
    const app = start();
    const form = app.write();
    app.turn('background');
    app.turn('active');
    if (end !== 'left') submit(form);
    if (end === 'sent after it was left') form.unmount();
    if (end !== 'left') await app.answer(end !== 'left after a failure');
    if (end.startsWith('left')) form.unmount();
    app.turn('background');
    expect(app.getDrafts()).toEqual({});
  },
);

test('a form says that it holds what was written earlier, until that is changed or dropped, or it is covered', () => {
  setLocale('en');
  const removeHost = setAppFlashHost((options) => raiseBanner({}, { ...options, autoHide: false }));
  const list = () => listBanners().map(({ options }) => options.message);
  const found = { 'place-1': { name: 'Quán mới' } };
  const { result } = start(found).open();
  expect(list()).toEqual(['What you wrote earlier is here again.']);
  act(() => result.current.setValues({ name: 'Quán cũ' }));
  expect(list()).toEqual([]);

  const app = start(found);
  const form = app.open();
  act(() => listBanners()[0]!.options.action!.press());
  expect([name(form), list(), app.getDrafts()]).toEqual(['', [], {}]);

  const covered = start(found);
  const { unmount } = covered.open();
  expect(list()).toHaveLength(1);
  covered.cover();
  expect(list()).toEqual([]);
  unmount();

  // Its answer brings the record with these very changes.
  const before = [{ id: 1 }, { id: 2 }];
  const cut = start({ 'place-1': { medias: [{ id: 1 }], startedFrom: { medias: before } } });
  const sent = cut.open({ ...place, medias: before });
  expect(list()).toHaveLength(1);
  submit(sent);
  expect(list()).toEqual([]);
  sent.rerender({ given: { ...place, medias: [{ id: 1 }] } });
  expect(list()).toEqual([]);
  sent.unmount();

  start({ 'place-1': { medias: [], hasLostMedias: true } }).open();
  expect(list()).toEqual(['The photos and videos of this draft are gone. Please pick them again.']);
  removeHost();
});
