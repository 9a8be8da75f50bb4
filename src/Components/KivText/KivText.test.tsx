/*
 * Checks the look that `KivText` hands to the text it draws: its defaults, what overrides them,
 * and the room it makes for high marks.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { KivText, type KivTextProps } from './index';

/**
 * Puts `allowFontScaling` beside the flattened style, so that one object in the table can expect
 * both.
 */
const draw = (props: KivTextProps) => {
  render(<KivText {...props}>Text</KivText>);
  const { style, allowFontScaling } = screen.getByText('Text').props;
  return { allowFontScaling, ...StyleSheet.flatten(style) };
};

test.each<[string, KivTextProps, object]>([
  [
    'by itself',
    {},
    {
      fontSize: Size.sizeWidth(14),
      fontFamily: 'Gilroy-Medium',
      color: Colors.mineShaft,
      allowFontScaling: false,
    },
  ],
  ['a heading', { type: TEXT_TYPE.HEADING_4 }, { lineHeight: Size.sizeWidth(22) }],
  ['a given line height', { type: TEXT_TYPE.HEADING_4, lineHeight: 30 }, { lineHeight: 30 }],
  ['the style last', { color: 'blue', style: { color: 'red', fontSize: 9 } }, { color: 'red', fontSize: 9 }],
  ['growing with the system', { allowFontScaling: true }, { allowFontScaling: true }],
])('%s', (_name, props, look) => expect(draw(props)).toMatchObject(look));

// The mark sits in the nested text, yet the outer one must make room too. 20 * 0.22 is rounded up
// to 5, so the margin goes from 3 to -2, the padding from 2 to 7 and the height from 30 to 35. The
// plain word drawn last gets no such padding.
test('marks on marks get room above the line, and the text stays in its place', () => {
  const style = { fontSize: 20, marginVertical: 3, padding: 2, height: 30 };
  render(
    <KivText style={style}>
      {3} <KivText>Ẩm thực</KivText>
    </KivText>,
  );
  const outer = StyleSheet.flatten(screen.getByText(/^3/).props.style);
  expect(outer).toMatchObject({ marginTop: -2, paddingTop: 7, height: 35 });
  expect(draw({ style })).not.toHaveProperty('paddingTop');
});
