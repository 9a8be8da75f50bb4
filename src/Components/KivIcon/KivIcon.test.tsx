/*
 * Renders icons and looks at the character and style that reach the text element, covering the
 * colour scheme, the precedence of styles and the glyphs of the tabs.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import KivIcon, { type KivIconProps } from '@/Components/KivIcon';
import { DarkModeContext } from '@/HOOK/darkMode';

/**
 * The icon passes an array of styles; flattening it gives the values that win. `screen` follows
 * the latest render, so one test may draw repeatedly.
 */
const draw = (props: KivIconProps, isDark = false) => {
  render(
    <DarkModeContext.Provider value={isDark}>
      <KivIcon testID="icon" {...props} />
    </DarkModeContext.Provider>,
  );
  const { children, style } = screen.getByTestId('icon').props;
  return { character: children, style: StyleSheet.flatten(style) };
};

test.each([
  [false, '#333333'],
  [true, '#FFFFFF'],
])('takes the text colour of the scheme', (isDark, color) => {
  expect(draw({ name: 'back' }, isDark).style).toMatchObject({ fontFamily: 'kivicon', color });
});

test('the style comes before the properties', () => {
  const style = { color: 'red', fontSize: 30 };
  expect(draw({ name: 'back', color: 'blue', size: 10, style }).style).toMatchObject(style);
});

// Five tabs in two states make ten names. Unknown glyphs are filtered out and equal ones count
// once in the set, so 10 means that all exist and differ.
test('every tab has a glyph of its own for each state', () => {
  const tabs = ['home', 'planet', 'circle-plus', 'message-circle', 'person'];
  const drawn = tabs.flatMap((tab) => [tab, `${tab}-outline`]).map((name) => draw({ name }).character);
  expect(new Set(drawn.filter((character) => character?.length === 1)).size).toBe(10);
});
