import type { VerifyStatus } from '../generated.ts';
import { Table } from '../table.ts';

/** What its contributor can change. */
type Offer = {
  /** The province. */
  regionId: number;
  name: string;
  /** With mention markup. */
  content: string;
  mediaIds: number[];
  price?: number;
  currencyId?: number;
  measurementId?: number;
};

/** What something costs in a province. */
export type GoodsRow = Offer & {
  id: number;
  creatorId: number;
  createdAt: string;
  verifyStatus: VerifyStatus;
  /** While a change waits for approval: what it was before, as everybody but its contributor sees it. */
  accepted?: Partial<Offer>;
  reason?: string;
  reasonKey?: string;
  blockedAt?: string;
  blockMessage?: string;
  reasonBlockKey?: string;
};

export const goodsTables = () => ({ goods: new Table<GoodsRow>() });
