import { addControls } from './controls';
import type { Dev } from './types';

export const dev: Dev = {
  record() {},
  addControls,
};
