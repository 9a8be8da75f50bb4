/** One colour text for both schemes, or a pair: light, dark. */
const palette = {
  aliceBlue: '#F2FBFF',
  alto: '#D9D9D9',
  azureRadiance: ['#0068BC', '#FFFFFF'],
  azureRadiance005: ['rgba(0, 163, 245, 0.05)', 'rgba(0, 0, 0, 0.05)'],
  azureRadiance01: ['rgba(0, 163, 245, 0.1)', 'rgba(256, 256, 256, 0.1)'],
  azureRadiance02: ['rgba(0, 163, 245, 0.2)', 'rgba(256, 256, 256, 0.2)'],
  black: ['#333333', '#FFFFFF'],
  black0: '#000000',
  black005: ['rgba(0, 0, 0, 0.05)', 'rgba(256, 256, 256, 0.05)'],
  black01: ['rgba(0, 0, 0, 0.1)', 'rgba(256, 256, 256, 0.1)'],
  black02: ['rgba(0, 0, 0, 0.2)', 'rgba(256, 256, 256, 0.2)'],
  black04: ['rgba(0, 0, 0, 0.4)', 'rgba(256, 256, 256, 0.4)'],
  black05: ['rgba(0, 0, 0, 0.5)', 'rgba(256, 256, 256, 0.5)'],
  black06: ['rgba(0, 0, 0, 0.6)', 'rgba(256, 256, 256, 0.6)'],
  black2: '#222222',
  carnation: '#F26666',
  concrete: ['#F2F2F2', '#CCCCCC'],
  crimson: '#D01236',
  deepSea: '#00864F',
  gallery: '#ECECEC',
  gray: ['#6E6E6E', '#B2B2B2'],
  harlequin: '#27C100',
  heather: '#BFCDD9',
  hotPink: '#FF62CA',
  lilyWhite: '#ECF9FE',
  lima: '#8ABA19',
  malibu: '#66CBFF',
  mineShaft: ['#2F2F2F', '#FFFFFF'],
  orangeWhite: '#FEF9EB',
  placeholder: '#F7F7F7',
  polar: '#EFFBFA',
  quickSilver: 'rgba(159, 159, 159, 0.3)',
  shadowColor: ['rgba(153, 220, 255, 0.9)', 'rgba(256, 256, 256, 0.9)'],
  shakespeare: '#3E97CF',
  silver: ['#CCCCCC', '#333333'],
  smaltBlue: '#577590',
  snowFlurry: '#E1FFDA',
  solitude: ['#EBF8FF', '#888888'],
  sunglow: '#FEC037',
  sunsetOrange: '#DB2B2B',
  transparent: 'rgba(0,0,0,0)',
  treeHouse: '#35241D',
  tundora: '#444444',
  vividRed: '#E11447',
  white: ['#FFFFFF', '#222222'],
  // One step from white, so that the two keep different dark colours.
  white4: ['#FFFFFE', '#444444'],
  wispPink: '#FDECF1',
} as const;

export type ColorName = keyof typeof palette;
export type IColors = Record<ColorName, string>;

const entries = Object.entries(palette) as [ColorName, string | readonly [string, string]][];
const scheme = (isDark: boolean) =>
  Object.fromEntries(
    entries.map(([name, color]) => [name, typeof color === 'string' ? color : color[isDark ? 1 : 0]]),
  ) as IColors;

export const Colors = scheme(false);
export const DarkColors = scheme(true);

/** What is bright enough for pictograms is too bright for texts on white. */
const lightTexts = new Map<string, string>([
  [Colors.lima, '#557600'],
  [Colors.sunglow, '#8F6000'],
]);
/** Colours that carry white texts are too dark for texts of the dark scheme: those come in a lighter one. */
const darkTexts = new Map<string, string>([
  [Colors.azureRadiance, Colors.malibu],
  [Colors.crimson, Colors.carnation],
  [Colors.deepSea, Colors.lima],
  [Colors.gray, DarkColors.gray],
  [Colors.sunsetOrange, Colors.carnation],
  [Colors.vividRed, Colors.carnation],
]);
export const getTextColor = <T>(color: T, isDark: boolean): T | string =>
  (typeof color === 'string' && (isDark ? darkTexts : lightTexts).get(color)) || color;

const getLightColorKey = (color: string) => color.replace(/\s/g, '');
const darkByLight = new Map(entries.map(([name]) => [getLightColorKey(Colors[name]), DarkColors[name]]));

/** The dark counterpart of a colour of the light palette; anything else comes back unchanged. */
export const getDarkColorBy = <T>(color: T): T | string =>
  (typeof color === 'string' && darkByLight.get(getLightColorKey(color))) || color;
