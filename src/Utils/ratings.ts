import { t } from '@/Locales';

/** A place's score runs from 0 to 100; each level ends at its score. */
const LEVELS = [
  { upTo: 25, text: 'ranking.very.bad' },
  { upTo: 40, text: 'ranking.disappointing' },
  { upTo: 55, text: 'ranking.fair' },
  { upTo: 70, text: 'ranking.good' },
  { upTo: 90, text: 'ranking.very.good' },
] as const;

/** 0 for the worst level to 5 for the best, which a missing score has too. */
export const getIndexRate = (score?: number | null) => {
  const level = LEVELS.findIndex(({ upTo }) => typeof score === 'number' && score <= upTo);
  return level < 0 ? LEVELS.length : level;
};

/** The best score of a level. */
export const getLevelScore = (level: number) => LEVELS[level]?.upTo ?? 100;

export const getTextRate = (score?: number | null) =>
  t(LEVELS[getIndexRate(score)]?.text ?? 'ranking.so.exceptional');
