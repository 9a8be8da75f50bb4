import type { AccessType } from '../../generated.ts';

export type Trip = {
  name: string;
  /** What its owner writes when sharing it. */
  told: string;
  /** The visits of each day: "08:30 Chợ Hàn", and a note after a colon. */
  days: string[][];
  /** In dong. */
  price?: number;
  accessType?: AccessType;
};
