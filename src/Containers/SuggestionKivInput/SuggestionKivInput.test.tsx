/*
 * Renders the suggestion screen with mocked navigation and callbacks. One test follows a choice
 * and a departure without one; the other hands the layout over by hand, as nothing is really
 * measured here, and checks where the list ends up.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import SuggestionKivInput from '.';

const params = {
  suggestions: [
    { value: '1', label: 'common.save' },
    { value: '2', label: 'Dollar' },
  ],
  selectedSuggestion: { value: '2', label: 'Dollar' },
  useI18nKey: false,
  onSelectSuggestion: jest.fn(),
  onHideSuggestion: jest.fn(),
};
const draw = (y: number) => {
  const itemPosition = { x: 30, y, widthItem: 300, heightItem: 80 };
  const navigation = { dispatch: jest.fn() };
  const { unmount } = render(
    <SuggestionKivInput route={{ params: { ...params, itemPosition } }} navigation={navigation} />,
  );
  return { navigation, unmount };
};
// The mocks in params are shared by the tests, so calls counted in one would otherwise show up in
// the next.
beforeEach(() => jest.clearAllMocks());

test('a choice is handed over; only leaving without one is told as such, whichever way it happens', () => {
  const first = draw(100);
  expect(screen.getByRole('radio', { name: 'Dollar' })).toBeChecked();
  fireEvent.press(screen.getByText('common.save'));
  expect(params.onSelectSuggestion).toHaveBeenCalledWith(params.suggestions[0]);
  expect(first.navigation.dispatch).toHaveBeenCalledTimes(1);
  // The mocked dispatch removes nothing, so the screen is unmounted by hand. That runs the
  // effect's cleanup, where leaving without a choice is reported.
  first.unmount();
  expect(params.onHideSuggestion).not.toHaveBeenCalled();

  draw(100).unmount();
  expect(params.onHideSuggestion).toHaveBeenCalledTimes(1);
});

type Measured = { measureInWindow?: jest.Mock };

// The cases lie on both sides of the limit. A field at 598 has its top at 598 - 5 = 593, under 844
// - 250 = 594, so the list starts at its foot: 593 + 80 = 673, which is 678 - 5. At 600 the top is
// 595, so the list of 200 ends there: 595 - 200 = 395, which is 400 - 5.
test.each([
  ['below a field with room under it', 598, 678],
  ['above a field near the bottom', 600, 400],
])('the list stands %s', (_, y, top) => {
  draw(y);
  const [view] = screen.UNSAFE_root.findAll(({ instance }) => !!(instance as Measured)?.measureInWindow);
  // The app begins 10 to the right of the window's corner and 5 below it.
  (view.instance as Measured).measureInWindow?.mockImplementation((tell) => tell(10, 5, 390, 844));
  // Only host elements have a string as type; the components around them can carry the same
  // onLayout and would be found too. A parent comes before its children, so the screen is first
  // and the list second.
  const [whole, list] = screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && !!props.onLayout,
  );
  act(() => whole.props.onLayout());
  act(() => list.props.onLayout({ nativeEvent: { layout: { height: 200 } } }));
  const style = StyleSheet.flatten(list.props.style);
  expect(style).toMatchObject({ left: 20, top: top - 5, width: 300 });
  // Nothing of it lies below the screen, where it could not be scrolled to.
  expect(style.top + Math.min(200, style.maxHeight ?? 200)).toBeLessThan(844);
});
