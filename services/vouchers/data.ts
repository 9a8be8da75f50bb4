import type { VerifyStatus, VoucherKind } from '../generated.ts';
import type { PlaceLink } from '../places/data.ts';
import { Table } from '../table.ts';

/** Where a voucher counts: a place of the catalogue, or one that was typed in. */
export type VoucherPlace = PlaceLink & { id: number; locationName?: string; locationAddress?: string };

export type VoucherRow = {
  id: number;
  creatorId: number;
  createdAt: string;
  name: string;
  kinds: VoucherKind[];
  verifyStatus: VerifyStatus;
  /** While a change waits for approval: what everybody but its creator still sees. */
  accepted?: VoucherRow;
  startTime?: string;
  endTime?: string;
  guide?: string;
  condition?: string;
  hashtag?: string;
  phone?: string;
  countryId?: number;
  /** None means the whole country. */
  provinceIds: number[];
  mediaIds: number[];
  places: Omit<VoucherPlace, 'id'>[];
  /** The administration puts these first, the lowest number before the others. */
  priority?: number;
  blockedAt?: string;
  reasonBlockKey?: string;
  reasonBlockMessage?: string;
};

export const voucherTables = () => ({ vouchers: new Table<VoucherRow>() });
