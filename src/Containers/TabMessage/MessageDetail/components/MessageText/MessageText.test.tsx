import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { MESSAGE_TYPE } from '@/Config/messages';
import type { MessageTextHandle, MessageTextProps } from '@/Containers/TabMessage/MessageDetail/types';
import { links } from '@/Device/links';
import { setLocale } from '@/Locales';

import { MessageText } from '.';
import { getCharLimit } from './charLimit';

const mention = '@[An Nguyễn](userId:5)';
const upTo = (length: number, rest: string) => 'a'.repeat(length) + rest;

test.each([
  ['as many letters as are shown', upTo(300, ''), 300],
  ['one letter more', upTo(301, ''), 300],
  ['a mention at the end', upTo(290, `${mention} and more`), 290 + mention.length],
  ['a mention after the end', upTo(300, mention), 300],
  ['an emoji at the end', upTo(299, '😀 and more'), 299],
  ['seven lines', '1\n2\n3\n4\n5\n6\n7', 12],
  ['seven lines of another system', '1\r\n2\r\n3\r\n4', 9],
])('%s: so much is shown at first', (_name, message, limit) => expect(getCharLimit({ message })).toBe(limit));

const draw = (props: Partial<MessageTextProps>) => render(<MessageText isOwner={false} {...props} />);

test.each([
  ['https://example.com/a/long/way?to=it', 'https://example.com', 'openBrowser'],
  ['0914 555 018', '0914 55', 'call'],
] as const)('%s leads to its end also where only its beginning is shown', async (whole, shown, operation) => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
  const open = jest.spyOn(links, operation).mockResolvedValue(true);
  draw({ text: `${upTo(299 - shown.length, ' ')}${whole} and more` });
  fireEvent.press(screen.getByText(shown));
  await Promise.resolve();
  expect(open).toHaveBeenCalledWith(whole);
});

test('a long text unfolds by its link and folds by a press, a short one leaves presses to its row', () => {
  setLocale('en');
  const onPress = jest.fn();
  const ref = createRef<MessageTextHandle>();
  draw({ ref, text: upTo(400, ' end'), onPress });
  fireEvent.press(screen.getByText('See more'));
  expect([screen.queryByText(/end/) !== null, ref.current?.isFullText()]).toEqual([true, true]);
  fireEvent.press(screen.getByText(/end/));
  expect([screen.queryByText(/end/), ref.current?.isFullText(), onPress.mock.calls]).toEqual([
    null,
    false,
    [],
  ]);
  screen.unmount();
  draw({ text: 'short', initShowFullText: true, onPress });
  fireEvent.press(screen.getByText('short'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  [' \n', MESSAGE_TYPE.SIMPLE],
  ['no JSON', MESSAGE_TYPE.SYSTEM],
  ['{"xx":"Hi"}', MESSAGE_TYPE.SYSTEM],
])('%j has nothing to show, not even an empty bubble', (text, messageType) => {
  draw({ text, messageType });
  expect(screen.toJSON()).toBeNull();
});
