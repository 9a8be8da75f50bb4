// What a person tries on an open screen.
import type { Hand } from './machine.ts';
import type { Control } from './phone/eyes.ts';

export type Effort = {
  presses: number;
  gestures: number;
  /** On how many screens a control of the same name is used, and on how many it has been. */
  repeats: number;
  used: Map<string, number>;
};
type Visited = {
  hand: Hand;
  /** Views with higher tags belong to the screen. */
  readFrom: () => number;
  act: (what: string, run: () => Promise<unknown>) => Promise<void>;
};

const MOST_LISTS = 4;
const PRESS = 140;
const LONG_PRESS = 700;
/** Drags to all sides, a pinch, and a touch that is none. */
const MOVES = [
  { x: -200, y: 0 },
  { x: 200, y: 0 },
  { x: 0, y: 250 },
  { x: 0, y: -250 },
  { x: 5, y: 5, scale: 1 },
  { x: -120, y: 80 },
  { x: 0, y: 0, isFailed: true },
];
/** These would end the visit, or the account that it needs. */
const NOT_PRESSED = /log ?out|đăng xuất|delete (my )?account|xo[áa] tài khoản|sign out/i;

export const scrollLists = async ({ hand, readFrom }: Visited) => {
  for (const tag of (await hand.listScrolls(readFrom())).slice(0, MOST_LISTS)) {
    await hand.scroll(tag);
    await hand.wait(500);
  }
};

export const useControls = async ({ hand, readFrom, act }: Visited, { presses, repeats, used }: Effort) => {
  const done = new Set<string>();
  const describe = ({ role, name }: Control) => `${role} ${name}`;
  const isWorthIt = (control: Control) =>
    !control.isDisabled &&
    !NOT_PRESSED.test(control.name) &&
    !done.has(describe(control)) &&
    (used.get(describe(control)) ?? 0) < repeats;

  let newest = 0;
  for (let count = 1; count <= presses; count += 1) {
    const controls = (await hand.listControls(readFrom())).filter(isWorthIt);
    // What the last press has opened lies above the rest.
    const next = controls.find(({ tag }) => tag > newest) ?? controls[0];
    if (!next) return;
    const { tag, name, isField } = next;
    newest = await hand.newestTag();
    done.add(describe(next));
    used.set(describe(next), (used.get(describe(next)) ?? 0) + 1);
    if (isField) await act(`write into "${name}"`, () => hand.write(tag, 'Thử 12'));
    else await act(`press "${name}"`, () => hand.press(tag, count % 7 ? PRESS : LONG_PRESS));
  }
};

export const makeGestures = async ({ hand, readFrom, act }: Visited, { gestures }: Effort) => {
  for (let index = 0; index < gestures; index += 1)
    for (const move of MOVES) {
      const gesture = (await hand.listGestures(readFrom()))[index];
      if (!gesture) return;
      await act(`${gesture.name} by ${move.x}, ${move.y}`, () => hand.doGesture(gesture.tag, move));
    }
};
