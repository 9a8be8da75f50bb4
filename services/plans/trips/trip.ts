import type { AccessType, PlanStatus } from '../../generated.ts';

export type Trip = {
  name: string;
  /** The visits of each day: "08:30 Chợ Hàn", and a note after a colon. */
  days: string[][];
  /** In dong. */
  price?: number;
  accessType?: AccessType;
  status?: PlanStatus;
  /** Days from today to its first day; less than 0 when it is over, missing where it has no date. */
  startsIn?: number;
};

export type SharedTrip = Trip & {
  /** What its owner writes when sharing it. */
  told: string;
};
