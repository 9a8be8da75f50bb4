import { createElement, isValidElement, type ComponentType } from 'react';

import type { ListPart } from './types';

/** Lists take their parts as elements or as components. */
export const drawPart = (part?: ListPart) =>
  !part || isValidElement(part) ? part : createElement(part as ComponentType);
