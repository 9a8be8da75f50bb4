import type { LineBreaks } from './types';

export const lineBreaks: LineBreaks = {
  // The first is Android's, the second Apple's.
  balanced: { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' },
};
