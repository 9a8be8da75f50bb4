import { Metrics, Size } from '@/Themes';

import type { ReactionActionParams } from './types';

/** What a grown face with its name needs above the bar. */
const ROOM = Size.width60;
const BUTTON_ROW = Size.width48;

/** The top of the bar: above the button, or below it where the screen has no room above. */
export const getTop = ({ itemPosition, reactionPosition }: ReactionActionParams) => {
  if (!itemPosition) return Metrics.statusBarHeight + ROOM;
  const { heightItem = BUTTON_ROW } = itemPosition;
  const { y = heightItem - BUTTON_ROW, height = BUTTON_ROW } = reactionPosition?.layout ?? {};
  const button = itemPosition.y + y;
  const above = button - Size.width75;
  return above >= Metrics.statusBarHeight + ROOM ? above : button + height + ROOM;
};
