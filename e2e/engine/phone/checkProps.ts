import { engine } from './engine.ts';

const TEXTS = ['accessibilityLabel', 'accessibilityHint', 'placeholder', 'text', 'testID', 'nativeID'];
const NUMBERS =
  /^(fontSize|lineHeight|letterSpacing|border\w*Width|opacity|flex|flexGrow|flexShrink|zIndex|elevation|numberOfLines|maxLength|latitude|longitude|latitudeDelta|longitudeDelta)$/;
const STATES = ['disabled', 'selected', 'busy', 'expanded'];
const DEEPEST = 60;

const isWrong = (value: unknown, name: string, path: string) => {
  if (typeof value === 'number' && Number.isNaN(value)) return true;
  if (value === undefined || value === null) return false;
  return (
    (TEXTS.includes(name) && typeof value !== 'string') ||
    (NUMBERS.test(name) && !Number.isFinite(value)) ||
    (path === '.accessibilityState' && STATES.includes(name) && typeof value !== 'boolean')
  );
};

/** Browsers pass over a value of the wrong kind; the native side of a view ends the app, or draws nothing. */
export const checkProps = (view: string, props: object | null | undefined, path = '') => {
  for (const [name, value] of Object.entries(props ?? {})) {
    if (isWrong(value, name, path))
      engine.tell('VIEW-ERROR', `${view}${path}.${name} is ${typeof value} ${String(value).slice(0, 60)}`);
    const isPlain = Array.isArray(value) || (value && Object.getPrototypeOf(value) === Object.prototype);
    if (isPlain && path.length < DEEPEST) checkProps(view, value, `${path}.${name}`);
  }
};
