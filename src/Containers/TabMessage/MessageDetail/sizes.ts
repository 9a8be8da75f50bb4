import { Metrics, Size } from '@/Themes';

/** The widest that a message's content may be. */
export const MAX_MESSAGE_WIDTH = Size.width260;
/** The height of the conversation's header, status bar included. */
export const getHeaderHeight = () => Metrics.statusBarHeight + 50;
/** The bar above the text field that shows which message is answered. */
export const REPLY_CONTAINER_HEIGHT = Size.width66;
/** The panel of stickers and emojis under the input. */
export const MESSAGE_STICKER_CONTAINER_HEIGHT = Size.sizeWidth(340);
