import { Config } from '@/Config';

import type { Controls } from './types';

const controls: Controls = {};
if (Config.ENV === 'Development') Object.assign(globalThis, { dev: controls });

export const addControls = (added: Controls) => void Object.assign(controls, added);
