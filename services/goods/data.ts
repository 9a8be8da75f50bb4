import type { VerifyStatus } from '../generated.ts';
import { Table } from '../table.ts';

/** What something costs in a province. */
export type GoodsRow = {
  id: number;
  creatorId: number;
  /** The province. */
  regionId: number;
  name: string;
  /** With mention markup. */
  content: string;
  createdAt: string;
  mediaIds: number[];
  price?: number;
  currencyId?: number;
  measurementId?: number;
  verifyStatus: VerifyStatus;
  reason?: string;
  reasonKey?: string;
  blockedAt?: string;
  blockMessage?: string;
  reasonBlockKey?: string;
};

export const goodsTables = () => ({ goods: new Table<GoodsRow>() });
