/*
 * Renders the text with navigation mocked and checks where presses lead and how folding behaves.
 * Nothing is laid out in a test, so `layOut` sends the line event a device would send. Folding is
 * then read from `numberOfLines` and from the link that unfolds the text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { MentionText, type MentionTextProps } from './index';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables whose names
 * begin with `mock`. The arrow function below reads the variable when `push` is called, by which
 * time it is set.
 */
const mockPush = jest.fn();
jest.mock('@/Navigation/service', () => ({
  ROUTE_NAME: jest.requireActual('@/Navigation/service/routeNames').ROUTE_NAME,
  RequireLoginService: { lead: jest.fn() },
  push: (...given: unknown[]) => mockPush(...given),
}));

beforeEach(() => mockPush.mockClear());

const draw = (props: Partial<MentionTextProps> = {}) =>
  render(<MentionText testID="text" content="A text" {...props} />);

const layOut = (count: number) => {
  // The lines are empty and numbered by `y`; for folding their count is what matters here.
  const lines = Array.from({ length: count }, (_, y) => ({ text: '', y }));
  fireEvent(screen.getByTestId('text'), 'textLayout', { nativeEvent: { lines } });
};
const shownLines = () => screen.getByTestId('text').props.numberOfLines;
/**
 * Matches either language, so the tests do not depend on the one that is set.
 */
const link = () => screen.queryByText(/See more|Xem thêm/);

test.each([
  ['@[An](userId:12)', ['OTHER_PROFILE', { userId: 12, isGoBack: true }]],
  ['&[An](foodId:7)', ['LOCATION_DETAIL', { data: { foodId: 7 } }]],
  ['&[An](foodId:0)', undefined],
])('a press on %s', (content, target) => {
  draw({ content });
  fireEvent.press(screen.getByText('An'));
  // Without a call `calls[0]` is undefined, which is what the row with id 0 expects.
  expect(mockPush.mock.calls[0]).toEqual(target);
});

test('a long text folds, unfolds by link and by text, and folds again', () => {
  const onHideBackground = jest.fn();
  draw({ onHideBackground });
  layOut(6);
  expect(link()).toBeNull();
  // Six lines still fit the limit; the seventh makes the text fold.
  layOut(7);
  expect(onHideBackground).toHaveBeenCalledTimes(1);
  // Once folded a phone reports the lines that are left.
  layOut(6);
  // A report of six lines must not undo the fold, or the text would switch between both states.
  expect(shownLines()).toBe(6);

  fireEvent.press(link()!);
  layOut(10);
  expect([shownLines(), link()]).toEqual([undefined, null]);
  // After unfolding the link is gone, and a press on the text itself folds it again.
  fireEvent.press(screen.getByTestId('text'));
  expect(shownLines()).toBe(6);
  fireEvent.press(screen.getByTestId('text'));
  expect(shownLines()).toBeUndefined();
});

test('without link and presses a long text stays folded', () => {
  draw({ content: '@[An](userId:12)', hideShowMore: true, disablePress: true });
  layOut(9);
  fireEvent.press(screen.getByTestId('text'));
  fireEvent.press(screen.getByText('An'));
  // `hideShowMore` removes the link and `disablePress` stops both the toggle and the mention,
  // while the limit of six lines remains.
  expect([shownLines(), link(), mockPush.mock.calls]).toEqual([6, null, []]);
});

test('an owner that measures the lines gets all of them', () => {
  const onTextLayout = jest.fn();
  draw({ onTextLayout });
  layOut(9);
  expect(onTextLayout.mock.calls[0][0].nativeEvent.lines).toHaveLength(9);
  // Here the owner gives no `measuredLines`, so the text has no limit although nine lines exceed
  // the usual six.
  expect(shownLines()).toBeUndefined();
});

test('on a coloured background a hashtag has the colour of the mentions', () => {
  draw({ content: 'Ở đây #danang', colorMentionUser: '#FFE08A' });
  expect(screen.getByText('#danang')).toHaveStyle({ color: '#FFE08A' });
});
