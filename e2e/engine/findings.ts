import { readStack } from './build.ts';
import type { Platform } from './questions.ts';

/** What the phone reports, by kind. It tells more: what has been asked of native modules in vain, for instance. */
const FAULTS: Record<string, string> = {
  ERROR: 'An error that nothing catches ends the app',
  CAUGHT: 'A mistake that the app goes on after',
  REJECTION: 'An error that ends a promise, and nothing hears of it',
  'UI-ERROR': 'An error in a gesture or an animation ends the app',
  'VIEW-ERROR': 'A native view gets a value of the wrong kind',
  ENGINE: 'The engine',
  WALK: 'The walk itself has failed',
  CONSOLE: 'Told to the console',
};
const WRONG_TEXT = /\bundefined\b|\bNaN\b|\[object |Invalid Date|\bnull\b|%[sd]\b|\{\{/;
const MOST_PLACES = 5;
const MOST_LINES = 12;

/** Each fault once, with the places where it was met. */
export const makeFindings = (platform: Platform) => {
  const findings = new Map<string, Set<string>>();
  const note = (fault: string, where: string) =>
    findings.set(fault, (findings.get(fault) ?? new Set()).add(where));
  return {
    note,
    noteReport(kind: string, text: string, where: string) {
      const lines = text.split('\n').slice(0, MOST_LINES).join('\n');
      if (kind in FAULTS) note(`${FAULTS[kind]}: ${readStack(platform, lines)}`, where);
    },
    noteTexts(texts: string[], where: string) {
      for (const text of texts)
        if (WRONG_TEXT.test(text)) note(`A wrong text: "${text.slice(0, 200)}"`, where);
    },
    print() {
      for (const [fault, where] of findings) {
        const more = where.size > MOST_PLACES ? ` and ${where.size - MOST_PLACES} more` : '';
        console.log(`${fault.trim()}\n    on ${[...where].slice(0, MOST_PLACES).join(' / ')}${more}\n`);
      }
      return findings.size;
    },
  };
};
export type Findings = ReturnType<typeof makeFindings>;
