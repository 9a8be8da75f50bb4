/*
 * Compares the build's `ENV` with three exact names; an unset one counts as Development.
 */
import { Config } from './index';

export const ENV_DEV = Config.ENV === 'Development';
export const ENV_STG = Config.ENV === 'Staging';
export const ENV_PRO = Config.ENV === 'Production';
