/*
 * Renders the notice once for each of four statuses and checks which of two texts it shows. The
 * same reason is passed every time, so the pending rows also prove that it stays hidden until a
 * refusal.
 */
import { render, screen } from '@testing-library/react-native';

import { setLocale } from '@/Locales';

import { VerifyNotice } from '.';

const REASON = 'Nobody answers the new number';

test.each([
  ['REQUESTED', /^The location is being reviewed/, REASON],
  ['EDIT_REQUESTED', /^The location is being reviewed/, REASON],
  ['REJECTED', REASON, /being reviewed/],
  ['EDIT_REJECTED', REASON, /being reviewed/],
])('%s: what the contributor reads of it', (verifyStatus, told, untold) => {
  setLocale('en');
  render(<VerifyNotice kind="LOCATION" verifyStatus={verifyStatus} reason={REASON} />);
  expect(screen.getByText(told)).toBeVisible();
  expect(screen.queryByText(untold)).toBeNull();
});
