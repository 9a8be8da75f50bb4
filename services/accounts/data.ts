import type { Gender } from '../generated.ts';
import { Table } from '../table.ts';

type Lock = {
  kind: 'blocked' | 'permanentlyLocked' | 'deleted';
  message: string;
  /** Reason codes joined by commas, such as POLICY,FAKE. */
  reasons: string;
  since: string;
};

export type AccountRow = {
  id: number;
  createdAt: string;
  /** Missing for somebody who is not available any more. */
  name?: string;
  email?: string;
  /** The hash; missing for accounts that only sign in through a provider. */
  password?: string;
  isVerified: boolean;
  provider?: 'google' | 'apple';
  /** Apple's id of the user, since Apple may hide the e-mail address. */
  appleUser?: string;
  lock?: Lock;
  deletionAskedAt?: number;
  settings?: { language?: string; currencyCode?: string };

  gender?: Gender;
  /** YYYY-MM-DD */
  birthday?: string;
  address?: string;
  profession?: string;
  phone?: string;
  introduction?: string;
  bio?: string;
  /** Which of the personal fields others see. */
  publicField: Record<string, boolean>;
  label?: { first1000?: boolean };
  avatarId?: number;
  coverId?: number;
};

export type Session = {
  userId: number;
  accessToken: string;
  accessUntil: number;
  refreshToken: string;
  refreshUntil: number;
  deviceToken?: string;
};

export type Mail = {
  to: string;
  subject: string;
  code: string;
  language: string;
  until: number;
  isUsed: boolean;
};

export const accountTables = () => ({
  accounts: new Table<AccountRow>(),
  /** By the first part of their tokens. */
  sessions: new Map<string, Session>(),
  /** The newest first. */
  mails: [] as Mail[],
});
