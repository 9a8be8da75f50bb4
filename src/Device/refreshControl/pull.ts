const FAR_ENOUGH = 70;
const FARTHEST = 110;
/** A wheel does not report when it stops: so many milliseconds without a turn count as its end. */
const WHEEL_REST_MS = 250;

type Listener = {
  isAtTop(): boolean;
  /** The list begins at the bottom, where it is pulled up. */
  isUpsideDown(): boolean;
  onPull(distance: number): void;
  onRefresh(): void;
};

/** Reports how far a mouse, a finger or a wheel pulls the content down at its top, and the release beyond the mark. */
export function listenForPulls(element: HTMLElement, { isAtTop, isUpsideDown, onPull, onRefresh }: Listener) {
  const listeners = new AbortController();
  const options = { signal: listeners.signal, capture: true, passive: true };
  let startY: number | null = null;
  let distance = 0;
  let rest: ReturnType<typeof setTimeout> | undefined;

  const getDirection = () => (isUpsideDown() ? -1 : 1);
  const start = (y: number) => {
    startY = isAtTop() ? y : null;
  };
  const pullTo = (to: number) => {
    distance = to;
    // A mouse would select the text on its way, and the next pull would drag that text.
    if (distance > 0) getSelection()?.removeAllRanges();
    onPull(Math.max(0, Math.min(FARTHEST, distance)));
  };
  const moveTo = (y: number) => {
    if (startY !== null) pullTo(((y - startY) * getDirection()) / 2);
  };
  const release = () => {
    const isFar = distance > FAR_ENOUGH;
    startY = null;
    distance = 0;
    onPull(0);
    if (isFar) onRefresh();
  };

  // Pointer events of a finger end as soon as the browser scrolls; touch events go on.
  const isMouse = ({ pointerType }: PointerEvent) => pointerType === 'mouse';
  element.addEventListener('pointerdown', (event) => isMouse(event) && start(event.clientY), options);
  addEventListener(
    'pointermove',
    (event) => isMouse(event) && event.buttons && moveTo(event.clientY),
    options,
  );
  addEventListener('pointerup', (event) => isMouse(event) && startY !== null && release(), options);
  element.addEventListener('touchstart', ({ touches }) => start(touches[0].clientY), options);
  element.addEventListener('touchmove', ({ touches }) => moveTo(touches[0].clientY), options);
  element.addEventListener('touchend', () => startY !== null && release(), options);
  element.addEventListener(
    'wheel',
    ({ deltaY }) => {
      const pull = -deltaY * getDirection();
      if (pull <= 0 || !isAtTop()) return;
      pullTo(distance + pull / 2);
      clearTimeout(rest);
      rest = setTimeout(release, WHEEL_REST_MS);
    },
    options,
  );
  return () => {
    listeners.abort();
    clearTimeout(rest);
  };
}
