import { getFrame } from './frame';
import { scaleTo } from './scale';

// An underscore stands for the decimal point.
// prettier-ignore
const WIDTHS = [
  '0_5', '1', '1_25', '2', '3', '4', '5', '6', '7', '8', '9', '10', '11', '12', '13', '14', '15', '16', '17', '18',
  '20', '22', '23', '24', '25', '26', '28', '30', '31', '32', '33', '34', '35', '36', '38', '40', '42', '43', '44',
  '45', '46', '48', '50', '52', '53', '55', '56', '58', '60', '64', '66', '68', '70', '72', '75', '80', '86', '88',
  '90', '92', '100', '102', '116', '118', '120', '132', '139', '140', '150', '180', '190', '200', '225', '260', '375',
] as const;
// prettier-ignore
const FONTS = ['6', '8', '10', '12', '14', '15', '16', '18', '20', '22', '24', '25', '26', '30', '35', '40'] as const;

type Width = `width${(typeof WIDTHS)[number]}`;
type Font = `font${(typeof FONTS)[number]}`;

const { width, height } = getFrame();
const { sizeWidth, sizeHeight } = scaleTo({ width, height });

const scaled = (prefix: string, lengths: readonly string[]) =>
  Object.fromEntries(lengths.map((n) => [prefix + n, sizeWidth(Number(n.replace('_', '.')))]));

/** Lengths of the design scaled to the screen. */
export const Size = {
  sizeWidth,
  sizeHeight,
  width,
  height,
  screenWidth: width,
  screenHeight: height,
  /** Width divided by height. */
  screenRatio: width / height,
  ...(scaled('width', WIDTHS) as Record<Width, number>),
  ...(scaled('font', FONTS) as Record<Font, number>),
};
