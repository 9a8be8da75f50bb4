/*
 * Drives the report form through a small owner that holds its visibility. `createReport` is a
 * mock, and a test calls its callback at the moment it wants the answer to come. Fake timers carry
 * the dialog through opening and hiding, and the flash messages land in `banners`, so that a test
 * can tell whether thanks came before or after the form was gone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { LayerHost, Modal } from '@/Components/Modal';
import { REPORT_TYPE } from '@/Config/reports';
import { setLocale } from '@/Locales';
import { startStore } from '@/State/testStore';
import { setAppFlashHost } from '@/Utils/flashMessage';

import { ModalReport } from './ModalReport';
import { getKeyTargetReport, type ReportedPlace } from './reportKinds';
import type { ModalReportViewProps } from './types';

const banners: unknown[] = [];
setAppFlashHost((banner) => banners.push(banner.message));

beforeEach(() => {
  setLocale('en');
  jest.useFakeTimers();
  // Emptied in place, since the host above pushes into this very array.
  banners.length = 0;
});
afterEach(() => jest.useRealTimers());

const createReport = jest.fn<void, Parameters<ModalReportViewProps['createReport']>>();
// `lastCall` and the counted calls must not see the reports of an earlier test.
beforeEach(() => createReport.mockClear());

let show: () => void;
let store: ReturnType<typeof startStore>;
beforeEach(() => {
  store = startStore({});
});
/**
 * Plays the screen around the form. It hands its opener out through `show`, because a test cannot
 * reach its state otherwise.
 */
function Owner({ postId = 7 }: { postId?: number }) {
  const [isVisible, setIsVisible] = useState(true);
  show = () => setIsVisible(true);
  return (
    <Provider store={store}>
      <LayerHost>
        <ModalReport
          isVisible={isVisible}
          onCloseModal={() => setIsVisible(false)}
          reportType={REPORT_TYPE.REPORT_POST}
          targetId={postId}
          createReport={createReport}
        />
      </LayerHost>
    </Provider>
  );
}

/**
 * One second is enough here for the dialog to open or to hide completely.
 */
const letPass = () => act(() => jest.advanceTimersByTime(1000));
const press = (name: string) => {
  fireEvent.press(screen.getByText(name));
  letPass();
};
/**
 * Answers the latest report, without an argument as a success. It lets no time pass, so a test can
 * still look at what holds before the dialog has hidden.
 */
const answer = (error?: Error) => act(() => createReport.mock.lastCall?.[0].callback?.(error));
const isOpen = () => !!screen.queryByText('Report');
const MISSING = /need to describe/;

test('the reason "Other" needs a description, any other reason does not', () => {
  render(<Owner />);
  letPass();
  press('Report');
  expect(screen.getByText(MISSING)).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('Descriptions'), '   ');
  press('Report');
  expect(createReport).not.toHaveBeenCalled();

  press('The post is spam');
  // The error mark is still set in the state, but the view shows the message only for the default
  // reason.
  expect(screen.queryByText(MISSING)).toBeNull();
  press('Report');
  expect(createReport.mock.lastCall?.[0].data).toEqual({
    reportType: 'REPORT_POST',
    reasonType: 'POST_SPAM',
    content: '',
    targetPostId: 7,
  });
});

test('a failed report can be sent again; a sent one closes the form, gives thanks and starts anew', () => {
  render(<Owner />);
  letPass();
  fireEvent.changeText(screen.getByLabelText('Descriptions'), ' Rude ');
  press('Report');
  answer(new Error('no answer'));
  letPass();
  expect(isOpen()).toBe(true);

  press('Report');
  expect(createReport).toHaveBeenCalledTimes(2);
  expect(createReport.mock.lastCall?.[0].data.content).toBe('Rude');
  answer();
  // The form is only closing yet: the thanks wait until it has hidden, which the next step lets
  // happen.
  expect(banners).toEqual([]);
  letPass();
  expect(isOpen()).toBe(false);
  expect(banners).toEqual(['Reported successfully']);

  act(() => show());
  letPass();
  expect(screen.getByLabelText('Descriptions').props.value).toBe('');
});

test('what was typed stays for that post alone when the dialog is left, until it is cancelled', () => {
  const getText = () => screen.getByLabelText('Descriptions').props.value;
  const open = (postId: number) => {
    // Rendering the owner again keeps its state, so the same form meets another post.
    screen.rerender(<Owner postId={postId} />);
    act(() => show());
    letPass();
    return getText();
  };
  const pressBeside = () => {
    act(() => screen.UNSAFE_getByType(Modal).props.onBackdropPress());
    letPass();
  };
  render(<Owner />);
  letPass();
  fireEvent.changeText(screen.getByLabelText('Descriptions'), 'Rude');
  pressBeside();
  expect(isOpen()).toBe(false);
  // Post 8 has a draft of its own, and that of post 7 is still there afterwards.
  expect(open(8)).toBe('');
  pressBeside();
  expect(open(7)).toBe('Rude');
  press('Cancel');
  expect(open(7)).toBe('');
});

test('an answer to a form that was left thanks at once, and closes no later one', () => {
  render(<Owner />);
  letPass();
  press('The post is spam');
  press('Report');
  // Cancelling now closes the form while the report is on its way, so the answer finds it hidden.
  press('Cancel');
  answer();
  expect(banners).toEqual(['Reported successfully']);
  act(() => show());
  letPass();
  // An answer that still closed the form, or left a close waiting, would show here.
  expect(isOpen()).toBe(true);
});

// A user is the target even if a place is given. For a location `whereId` goes first, and `spaId`
// counts when it is null.
test.each<[REPORT_TYPE, ReportedPlace | undefined, string]>([
  ['REPORT_USER', { whereId: 1 }, 'targetUserId'],
  ['REPORT_VOUCHER', undefined, 'targetVoucherId'],
  ['REPORT_LOCATION', { whereId: 1, spaId: 2 }, 'targetWhereId'],
  ['REPORT_LOCATION', { whereId: null, spaId: 2 }, 'targetSpaId'],
  ['REPORT_LOCATION', undefined, 'Tavuro'],
])('%s of %j is sent as %s', (type, data, key) => expect(getKeyTargetReport(type, data)).toBe(key));
