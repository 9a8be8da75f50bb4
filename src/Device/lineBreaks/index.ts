/*
 * Gives the text props that steer line breaks on the phones.
 */
import type { LineBreaks } from './types';

export const lineBreaks: LineBreaks = {
  plain: { lineBreakStrategyIOS: 'push-out' },
  // The second is Android's.
  balanced: { lineBreakStrategyIOS: 'push-out', textBreakStrategy: 'balanced' },
};
