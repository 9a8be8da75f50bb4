import type { Domain } from '../world.ts';
import { seedGoods } from './samples.ts';

export const goods: Domain = { seed: seedGoods };
