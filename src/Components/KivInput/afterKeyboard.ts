import { IS_IOS } from '@/Constants/platform';
import { keyboard } from '@/Device/keyboard';
import { noteScreen } from '@/Navigation/service';

const LONGEST_WAIT = 1000;
/** iOS tells before the keyboard moves; only after it the screen stands still. */
const SETTLING = IS_IOS ? 300 : 0;

/** Closes the keyboard and goes on when it is gone; not at all when it stays or the user is elsewhere by then. */
export const afterKeyboard = (next: () => void) => {
  if (!keyboard.isOpen()) {
    next();
    return;
  }
  const isStillHere = noteScreen();
  const stop = keyboard.onHide(() => {
    stop();
    setTimeout(() => isStillHere() && next(), SETTLING);
  });
  setTimeout(stop, LONGEST_WAIT);
  keyboard.dismiss();
};
