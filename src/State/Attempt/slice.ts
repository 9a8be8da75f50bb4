import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { ATTEMPT_PERSIST_KEY } from '@/Config/storageKeys';

import { persistSlice } from '../persistence';

/** Something new that was sent, and of which nobody knows yet whether the service has it. */
export type Attempt = {
  kind: string;
  /** The thing that is tried, such as the key of its draft, and what it says: both are equal in each attempt at it. */
  subject: string;
  content: string;
  /** What the service was sent. */
  sent: unknown;
  /** The newest record from before it; missing where the service would not tell. */
  newestId?: number;
  /** Newer records that are known to come from other attempts. */
  others: number[];
  sentAt: number;
  isGivenUp?: boolean;
  /** It is there, and its form may still be open: the next attempt takes it. */
  isFound?: boolean;
};
type Name = Pick<Attempt, 'kind' | 'subject' | 'content'>;

/** More than anybody leaves behind: the oldest go. */
const MAX = 30;

const initialState = {
  unsure: [] as Attempt[],
  /** The kinds of which something is being written now. */
  underway: [] as string[],
};
type AttemptState = typeof initialState;
type Store = { attempt: AttemptState };

const isSame = (one: Name) => (other: Name) =>
  one.kind === other.kind && one.subject === other.subject && one.content === other.content;

const giveUp = (attempts: Attempt[], subject: string) => {
  for (const attempt of attempts) if (attempt.subject === subject) attempt.isGivenUp = true;
};

const slice = createSlice({
  name: 'Attempt',
  initialState,
  reducers: {
    begin(state, { payload: kind }: PayloadAction<string>) {
      state.underway.push(kind);
    },
    end({ underway }, { payload: kind }: PayloadAction<string>) {
      if (underway.includes(kind)) underway.splice(underway.indexOf(kind), 1);
    },
    /**
     * It is about to be sent: from now on the service may have it. If the same thing said something else before, the
     * user has changed what had failed: this takes its place.
     */
    note(state, { payload: attempt }: PayloadAction<Attempt>) {
      const others = state.unsure.filter((one) => !isSame(attempt)(one));
      if (attempt.subject) giveUp(others, attempt.subject);
      state.unsure = [...others, attempt].slice(-MAX);
    },
    /** It is known what became of it: the record with this id, or nothing. */
    settle(state, { payload: { id, ...attempt } }: PayloadAction<Name & { id?: number }>) {
      state.unsure = state.unsure.filter((one) => !isSame(attempt)(one));
      if (id) for (const { kind, others } of state.unsure) if (kind === attempt.kind) others.push(id);
    },
    find({ unsure }, { payload: attempt }: PayloadAction<Name>) {
      const held = unsure.find(isSame(attempt));
      if (held) held.isFound = true;
    },
    giveUp: ({ unsure }, { payload: subject }: PayloadAction<string>) => giveUp(unsure, subject),
  },
});

export const AttemptActions = slice.actions;
export const AttemptReducer = persistSlice(ATTEMPT_PERSIST_KEY, ['unsure'], slice.reducer);
export const AttemptSelectors = {
  selectUnsure: ({ attempt }: Store): readonly Attempt[] => attempt.unsure,
  /** Without those that may be just about to be sent again. */
  selectResting: ({ attempt: { unsure, underway } }: Store) =>
    unsure.filter(({ kind }) => !underway.includes(kind)),
  selectSame:
    (name: Name) =>
    ({ attempt }: Store): Attempt | undefined =>
      attempt.unsure.find(isSame(name)),
};
