import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { ATTEMPT_PERSIST_KEY } from '@/Config/storageKeys';

import { persistSlice } from '../persistence';

/** Something new that was sent, and of which nobody knows yet whether the service has it. */
export type Attempt = {
  kind: string;
  /** Names the thing that is tried, such as the key of its draft or form. */
  subject: string;
  /** What it says: this and the subject are equal in each attempt at the same thing. */
  content: string;
  /** What the service was sent. */
  sent: unknown;
  /** The draft or form that it came from, as it was then. */
  kept?: object;
  /** The newest record from before it; missing where the service would not tell. */
  newestId?: number;
  /** Newer records that are known to come from other attempts. */
  others: number[];
  sentAt: number;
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
    /** It is about to be sent: from now on the service may have it. */
    note(state, { payload: attempt }: PayloadAction<Attempt>) {
      state.unsure = [...state.unsure.filter((one) => !isSame(attempt)(one)), attempt].slice(-MAX);
    },
    /** It is known what became of it: the record with this id, or nothing. */
    settle(state, { payload: { id, ...attempt } }: PayloadAction<Name & { id?: number }>) {
      state.unsure = state.unsure.filter((one) => !isSame(attempt)(one));
      if (id) for (const { kind, others } of state.unsure) if (kind === attempt.kind) others.push(id);
    },
    /** Asks `lostWrites.ts` to look now. */
    look: () => undefined,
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
