/*
 * Drives the input as a field would, with separate events for text and selection, and checks what
 * its owner receives. `Host` plays the owner: it keeps the value in state, feeds it back and
 * copies it to `stored`, where the markup can be read. The last test covers `TextCopy`, which
 * measures lines after a pause or at once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import type { PartType } from '@/Components/mentionKit';
import { partTypes } from '@/Constants/mentions';

import { MentionInput, TextCopy, type MentionInputProps } from './index';

jest.mock('@/Navigation/service', () => ({ RequireLoginService: { lead: jest.fn() }, ROUTE_NAME: {} }));

const AN = '@[An](userId:1)';
/**
 * Outlives a single test, so a test has to change the text before it reads this.
 */
let stored = '';

const Host = ({ start = '', ...props }: Partial<MentionInputProps> & { start?: string }) => {
  const [value, setValue] = useState(start);
  const change = (changed: string) => {
    stored = changed;
    setValue(changed);
  };
  // `value` and `onChange` come after the spread, so no prop of a test can cut the loop through
  // the state.
  return <MentionInput testID="input" partTypes={partTypes} {...props} value={value} onChange={change} />;
};

const select = (start: number, end = start) =>
  fireEvent(screen.getByTestId('input'), 'selectionChange', { nativeEvent: { selection: { start, end } } });

/** Types a whole text, with the cursor at its end. */
const type = (text: string) => {
  // Text first, then selection: the input works out the change with the selection from before it.
  fireEvent.changeText(screen.getByTestId('input'), text);
  select(text.length);
};

test('the owner hears of every keyword, and once of its end', () => {
  const calls: string[] = [];
  const hear = {
    onShowSuggest: (kind: string, { keyword }: { keyword: string }) => void calls.push(`${kind} ${keyword}`),
    onHideSuggest: () => void calls.push('hide'),
  };
  render(<Host {...hear} />);
  ['&', '&N', '&Ni'].forEach(type);
  // `splice(0)` returns the calls and empties the list, so the next check sees nothing but later
  // ones.
  expect(calls.splice(0)).toEqual(['LOCATION ', 'LOCATION N', 'LOCATION Ni']);
  // From one keyword straight into another: the list must not vanish.
  type('&Nig @A');
  expect(calls.splice(0)).toEqual(['USER A']);
  ['', 'x', 'xy'].forEach(type);
  // Three texts without a keyword give one call, since the type goes from `USER` to undefined just
  // once.
  expect(calls).toEqual(['hide']);
});

test('typing keeps the mentions, and of two equal names the selected one goes', () => {
  render(<Host start={`${AN} @[An](userId:2)`} />);
  type('An An!');
  expect(stored).toBe(`${AN} @[An](userId:2)!`);
  // The shown text `An!` would be the same whichever name went. The selection from 0 to 3 covers
  // the first name and its space, so user 2 stays.
  select(0, 3);
  type('An!');
  expect(stored).toBe('@[An](userId:2)!');
});

test('a list of the part type is shown to the focused input and puts its choice behind the cursor', () => {
  const partType: PartType = {
    ...partTypes[1],
    renderSuggestions: ({ keyword, onSuggestionPress }) => (
      <Text onPress={() => onSuggestionPress({ id: '1', name: 'An' }, 'USER')}>{`Find ${keyword}`}</Text>
    ),
  };
  render(<Host start="Hi there" partTypes={[partType]} />);
  fireEvent.changeText(screen.getByTestId('input'), 'Hi @a there');
  select(5);
  // The keyword is there already, but lists are not drawn before the input has focus.
  expect(screen.queryByText('Find a')).toBeNull();
  fireEvent(screen.getByTestId('input'), 'focus', {});
  fireEvent.press(screen.getByText('Find a'));

  expect(stored).toBe(`Hi ${AN} there`);
  expect(screen.getByTestId('input').props.selection).toEqual({ start: 5, end: 5 });
  expect(screen.queryByText(/Find/)).toBeNull();
});

test('lines are measured at once while a list stands under the one of the cursor, else when typing pauses', () => {
  jest.useFakeTimers();
  const copy = (content: string, isListShown = false) => (
    <TextCopy content={content} style={{}} onTextLayout={() => undefined} isListShown={isListShown} />
  );
  // The copy is `aria-hidden`, and queries would pass over it without this option.
  const isMeasured = (text: string) => !!screen.queryByText(text, { includeHiddenElements: true });
  render(copy('Hi'));
  screen.rerender(copy('Hi &'));
  // The fake clock does not move here, so the pause of 250 ms has not ended and the copy still
  // holds `Hi`.
  expect(isMeasured('Hi &')).toBe(false);
  screen.rerender(copy('Hi &N', true));
  expect(isMeasured('Hi &N')).toBe(true);
  jest.useRealTimers();
});
