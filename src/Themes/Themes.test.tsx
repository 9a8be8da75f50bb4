import { getDarkColorBy, getFrame, objectMapScale, Size, Styles } from '@/Themes';

jest.mock('@/Device/platform', () => ({ platform: { os: 'web' } }));

const { sizeWidth, sizeHeight } = Size;

test.each([
  ['rgba(0,0,0,0.1)', 'rgba(256, 256, 256, 0.1)'],
  ['#FFFFFE', '#444444'],
  ['#FFFFFF', '#222222'],
  ['#ffffff', '#ffffff'],
  ['#00905C', '#00905C'],
  ['center', 'center'],
  [undefined, undefined],
])('the dark colour of %s is %s', (light, dark) => expect(getDarkColorBy(light)).toBe(dark));

describe('a scaled style', () => {
  test('scales lengths, and leaves parts, orders and values under "_" alone', () => {
    const style = {
      padding: 10,
      opacity: 0.5,
      flexGrow: 1,
      zIndex: 2,
      _height: 42,
      transform: [{ scale: 2 }],
    };
    const scaled = {
      padding: sizeWidth(10),
      opacity: 0.5,
      flexGrow: 1,
      zIndex: 2,
      height: 42,
      transform: [{ scale: 2 }],
    };
    expect(objectMapScale(style)).toEqual(scaled);
  });

  test('scales each side of a shadow offset', () => {
    const offset = (shadowOffset: object) => objectMapScale({ shadowOffset }).shadowOffset;
    expect(offset({ height: 2 })).toEqual({ width: 0, height: sizeHeight(2) });
    expect(offset({ _width: 1, height: 2 })).toEqual({ width: 1, height: sizeHeight(2) });
  });

  test.each([
    [{ color: '#333333' }, { color: '#FFFFFF' }],
    [{ color: '#333333', dark: { color: '#333333' } }, { color: '#333333' }],
    [{ _color: '#333333' }, { color: '#333333' }],
    [{ width: 5, dark: { width: 10 } }, { width: sizeWidth(10) }],
    [{ height: 5, dark: { _height: 7 } }, { height: 7 }],
  ])('%j is %j in the dark scheme', (style, dark) => expect(objectMapScale(style, true)).toEqual(dark));

  test('keeps a length in the light scheme when only the dark one has it already scaled', () =>
    expect(objectMapScale({ height: 5, dark: { _height: 7 } })).toEqual({ height: sizeWidth(5) }));
});

test.each([
  [
    { width: 1440, height: 900 },
    { width: 390, height: 844 },
  ],
  [
    { width: 1440, height: 600 },
    { width: 390, height: 600 },
  ],
  [
    { width: 412, height: 915 },
    { width: 412, height: 915 },
  ],
])('in a browser window of %j the app fills %j', (window, frame) => expect(getFrame(window)).toEqual(frame));

test('the short forms of margins keep a given 0', () =>
  expect(Styles.margin(0, 5)).toEqual({ marginTop: 0, marginRight: 5, marginBottom: 0, marginLeft: 5 }));
