/*
 * Sends one report with a server that takes it and one that refuses it, and checks that loading
 * ends and the callback runs once either way.
 */
import { settle, startStore } from '../testStore';
import { ReportActions } from '.';

test.each([
  ['accepted', true, undefined],
  ['refused', false, 'refused'],
])('a report that is %s ends, and its sender hears how', async (_, isAccepted, message) => {
  const createReport = jest.fn(() => {
    if (!isAccepted) throw new Error('refused');
    return true;
  });
  const store = startStore({ createReport });
  const data = { reportType: 'REPORT_POST', reasonType: 'POST_SPAM', content: 'x', targetPostId: 3 } as const;
  const callback = jest.fn();
  store.dispatch(ReportActions.createReportRequest({ data, callback }));
  // Read before anything is awaited: the request itself must start the loading.
  expect(store.getState().report.loading).toBe(true);
  await settle();
  expect(store.getState().report.loading).toBe(false);
  expect(createReport).toHaveBeenCalledWith({ input: data });
  // An accepted report gives no error, hence a single undefined.
  expect(callback.mock.calls.map(([error]) => error?.message)).toEqual([message]);
});
