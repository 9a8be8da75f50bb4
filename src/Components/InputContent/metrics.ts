import { parseValue } from '@/Components/mentionKit';
import { MAX_LENGTH_SHOW_PRE_TEXT } from '@/Config/postLimits';
import { partTypes } from '@/Constants/mentions';
import type { TextLine } from '@/Device/textLines/types';
import { Size } from '@/Themes';

/** The line height of plain text on a card: with less, the marks over Vietnamese capitals would be cut. */
export const LINE_HEIGHT_LONG_TEXT = 24;
export const LINE_HEIGHT_SHORT_TEXT = 43;

/** Whether a text is probably too long to lie on a picture: its lines are known only once it is drawn. */
export const checkShowLongInputText = (content = '') =>
  parseValue(content, partTypes).plainText.length >= MAX_LENGTH_SHOW_PRE_TEXT;

type Box = { y: number; height: number };

/** Where a line of the text begins and ends on the page, given its top within the text. */
export const findLine = (lineTop: number, lines: readonly TextLine[], box: Box, isLong: boolean) => {
  const lineHeight = Size.sizeWidth(isLong ? LINE_HEIGHT_LONG_TEXT : LINE_HEIGHT_SHORT_TEXT);
  const textTop = isLong ? 0 : (box.height - Math.max(1, lines.length) * lineHeight) / 2;
  const top = box.y + textTop + lineTop;
  return { top, bottom: top + lineHeight };
};
