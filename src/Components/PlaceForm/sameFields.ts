import { shallowEqual } from 'react-redux';

import { areEqualFormik } from '@/Utils/forms';

import type { PlaceValues, StepProps } from './types';

/** Draws a step again only when one of its own fields changes, not with every letter typed elsewhere. */
export const sameFields =
  (...keysForUpdate: (keyof PlaceValues)[]) =>
  (prevProps: StepProps, nextProps: StepProps) =>
    // Whatever else the step is given, such as a text in the chosen language.
    shallowEqual({ ...prevProps, form: null }, { ...nextProps, form: null }) &&
    areEqualFormik({ keysForUpdate, prevProps, nextProps });
