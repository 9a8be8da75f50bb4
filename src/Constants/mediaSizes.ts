import { Metrics, Size } from '@/Themes';

/** Width by height of the screen. */
export const SCREEN_RATIO = Metrics.screenWidth / Metrics.screenHeight;

/** The box into which the sticker or picture of a comment is fitted. */
export const DEFAULT_IMAGE_SIZE = { width: Size.width100, height: Size.width100 };
