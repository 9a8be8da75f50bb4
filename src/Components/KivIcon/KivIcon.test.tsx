import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import KivIcon, { type KivIconProps } from '@/Components/KivIcon';
import { Colors, DarkColors } from '@/Themes';

let mockColors = Colors;
jest.mock('@/HOOK/useColors', () => ({ useColors: () => mockColors }));

const draw = (props: KivIconProps) => {
  render(<KivIcon testID="icon" {...props} />);
  const { children, style } = screen.getByTestId('icon').props;
  return { character: children, style: StyleSheet.flatten(style) };
};

test.each([
  [Colors, '#333333'],
  [DarkColors, '#FFFFFF'],
])('takes the text colour of the scheme', (colors, color) => {
  mockColors = colors;
  expect(draw({ name: 'back' }).style).toMatchObject({ fontFamily: 'kivicon', color });
});

test('the style comes before the properties', () => {
  const style = { color: 'red', fontSize: 30 };
  expect(draw({ name: 'back', color: 'blue', size: 10, style }).style).toMatchObject(style);
});

test('every tab has a glyph of its own for each state', () => {
  const tabs = ['home', 'planet', 'circle-plus', 'message-circle', 'person'];
  const drawn = tabs.flatMap((tab) => [tab, `${tab}-outline`]).map((name) => draw({ name }).character);
  expect(new Set(drawn.filter((character) => character?.length === 1)).size).toBe(10);
});
