const HOLD_MS = 700;
const isMenuKey = ({ key, shiftKey }: KeyboardEvent) => key === 'ContextMenu' || (shiftKey && key === 'F10');
/** These have a menu of the browser that somebody may want. */
const hasOwnMenu = (element: Element) => element.matches('body, input, textarea, a[href]');

const send = (element: Element, type: 'mousedown' | 'mouseup') => {
  const { left, top, width, height } = element.getBoundingClientRect();
  const spot = { clientX: left + width / 2, clientY: top + height / 2 };
  const buttons = type === 'mousedown' ? 1 : 0;
  element.dispatchEvent(
    new MouseEvent(type, { bubbles: true, cancelable: true, view: window, buttons, ...spot }),
  );
};

/** The key that opens a control's menu does what a long press on it does: there is no other way to it by keys. */
export const listenToMenuKey = () => {
  let held: Element | undefined;
  document.addEventListener('keydown', (event) => {
    const element = document.activeElement;
    if (!isMenuKey(event) || event.repeat || held || !element || hasOwnMenu(element)) return;
    event.preventDefault();
    held = element;
    send(element, 'mousedown');
    setTimeout(() => {
      held = undefined;
      send(element, 'mouseup');
    }, HOLD_MS);
  });
  document.addEventListener('contextmenu', (event) => held && event.preventDefault());
};
