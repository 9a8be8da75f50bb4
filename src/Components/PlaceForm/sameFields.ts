import { areEqualFormik } from '@/Utils/forms';

import type { PlaceValues, StepProps } from './types';

/** Draws a step again only when one of its own fields changes, not with every letter typed elsewhere. */
export const sameFields =
  (...keysForUpdate: (keyof PlaceValues)[]) =>
  (prevProps: StepProps, nextProps: StepProps) =>
    prevProps.step === nextProps.step && areEqualFormik({ keysForUpdate, prevProps, nextProps });
