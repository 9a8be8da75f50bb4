import { getCurrentRoute } from './navigation';

/** How many menus and dialogs were opened or asked for so far. */
let openings = 0;

/**
 * For an answer that goes to another screen or back. Called before the request; what it returns is asked when
 * the answer is there: does the user still look at the same screen?
 */
export const noteScreen = () => {
  const { key } = getCurrentRoute();
  return () => getCurrentRoute().key === key;
};

/**
 * The same for an answer that opens a menu or a dialog. It is no longer wanted either once another one has
 * been opened or asked for.
 */
export const noteOpening = () => {
  const isOnScreen = noteScreen();
  openings += 1;
  const own = openings;
  return () => own === openings && isOnScreen();
};
