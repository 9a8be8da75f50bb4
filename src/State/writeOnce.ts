import type { ApolloClient } from '@apollo/client';
import { put, select } from 'redux-saga/effects';

import { PAGE_LIMIT } from '@/Config/paging';
import { withoutDirectionMarks } from '@/Utils/directionMarks';
import { checkIsUnsure } from '@/Utils/tellFailure';

import { AttemptActions as A, AttemptSelectors, type Attempt } from './Attempt/slice';
import { PostDraftSelectors } from './PostDraft/slice';
import type { RootState } from './reducers';
import type { Steps } from './routine';
import { TextDraftSelectors } from './TextDraft';

/** With the texts by which people know it again. */
type Written = { id: number } & {
  [Name in 'planName' | 'name' | 'rawContent' | 'content']?: string | null;
};

/** `Sent` is all that is known of an attempt once it has been sent. It is stored: no files and no functions. */
export type Kind<Sent, Found extends Written = Written, Answer extends Written = Found> = {
  name: string;
  /** The newest ones where it would stand, the newest first. */
  read: (client: ApolloClient, sent: Sent, limit: number) => Steps<Found[]>;
  /** Whether the user has written it, the same in everything that the service tells. */
  isSame: (found: Found, sent: Sent) => boolean;
  write: (client: ApolloClient, sent: Sent) => Steps<Answer>;
  /** Shows that it is there: at once, or when the user has been told already that it had failed (`isLate`). */
  show: (written: Answer | Found, sent: Sent, isLate?: boolean) => Steps<unknown>;
};

const kinds = new Map<string, Kind<unknown>>();
export const findKind = (name: string) => kinds.get(name);

/** The draft or form that waits with this key until the service has it. */
export const selectKept = (subject: string) => (state: RootState) =>
  PostDraftSelectors.selectDraft(subject)(state) ?? TextDraftSelectors.selectForm(subject)(state);

/** The service keeps texts without the blanks around them, and reads come without marks of direction. */
export const isSameText = (kept: string | null | undefined, sent: string | null | undefined) =>
  (kept ?? '').trim() === withoutDirectionMarks(sent ?? '').trim();

/** Pictures are uploaded first: each attempt has some of its own. */
export const hasSameMedias = (
  kept: readonly { id?: number | string }[] | null | undefined,
  sent: readonly number[] | null | undefined,
) => {
  const ids = new Set(kept?.map(({ id }) => Number(id)));
  return ids.size === (sent?.length ?? 0) && (sent ?? []).every((id) => ids.has(id));
};

/** Looks for what an attempt has written. */
export function* findWritten<Sent, Found extends Written>(
  client: ApolloClient,
  kind: Pick<Kind<Sent, Found>, 'read' | 'isSame'>,
  { sent, newestId = Number.POSITIVE_INFINITY, others }: Attempt,
): Steps<Found | undefined> {
  const newest = yield* kind.read(client, sent as Sent, PAGE_LIMIT.MAX);
  // The first that fits: a later one may be what another attempt looks for.
  return newest.findLast(
    (one) => one.id > newestId && !others.includes(one.id) && kind.isSame(one, sent as Sent),
  );
}

function* readNewestId<Sent>(
  client: ApolloClient,
  { read }: Pick<Kind<Sent>, 'read'>,
  sent: Sent,
): Steps<number> {
  return Math.max(0, ...(yield* read(client, sent, 1)).map(({ id }) => id));
}

/** A service that refuses to tell may still take what is new. Behind a broken line or gateway it waits. */
function* ifServed<Answer>(read: Steps<Answer>): Steps<Answer | undefined> {
  try {
    return yield* read;
  } catch (error) {
    if (checkIsUnsure(error)) throw error;
    return undefined;
  }
}

type Request<Sent> = {
  /** Names the thing that is tried, such as the key of its draft or form. */
  subject?: string;
  /** What it says, and where: one that says something else is another attempt. */
  content: string;
  /** Uploads the pictures, and gives what is to be sent. */
  prepare: () => Steps<Sent>;
};

/**
 * Writes new records of one kind. When an answer is lost with the line, the service may have the record all the same,
 * and it cannot tell that the next attempt means the same one. So what was sent is noted, also over a restart: the
 * next attempt looks first whether it is there and takes it as its answer, and `lostWrites.ts` looks by itself.
 */
export const makeWriter = <Sent, Found extends Written, Answer extends Written = Found>(
  kind: Kind<Sent, Found, Answer>,
) => {
  kinds.set(kind.name, kind as never);
  /** By content, one after the other: what is being written answers no other attempt that says the same. */
  const turns = new Map<string, Promise<void>>();

  function* write(client: ApolloClient, { subject = '', content, prepare }: Request<Sent>) {
    const name = { kind: kind.name, subject, content };
    const kept: object | undefined = yield select(selectKept(subject));
    const former: Attempt | undefined = yield select(AttemptSelectors.selectSame(name));
    const found = former && (yield* ifServed(findWritten(client, kind, former)));
    if (found) {
      yield put(A.settle({ ...name, id: found.id }));
      yield* kind.show(found, former.sent as Sent);
      return found;
    }
    const sent = yield* prepare();
    const newestId = former?.newestId ?? (yield* ifServed(readNewestId(client, kind, sent)));
    yield put(A.note({ others: [], ...former, ...name, sent, kept, newestId, sentAt: Date.now() }));
    let answer: Answer;
    try {
      answer = yield* kind.write(client, sent);
    } catch (error) {
      if (!checkIsUnsure(error)) yield put(A.settle(name));
      throw error;
    }
    yield put(A.settle({ ...name, id: answer.id }));
    yield* kind.show(answer, sent);
    return answer;
  }

  return function* (client: ApolloClient, request: Request<Sent>): Steps<Answer | Found> {
    const { content } = request;
    while (turns.has(content)) yield turns.get(content)!;
    let leave!: () => void;
    turns.set(content, new Promise((resolve) => (leave = resolve)));
    yield put(A.begin(kind.name));
    try {
      const answer = yield* write(client, request);
      yield put(A.end(kind.name));
      return answer;
    } catch (error) {
      yield put(A.end(kind.name));
      throw error;
    } finally {
      // A log-out ends it anywhere.
      turns.delete(content);
      leave();
    }
  };
};
