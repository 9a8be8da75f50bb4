import type { ApolloClient } from '@apollo/client';
import { REHYDRATE } from 'redux-persist';
import { delay, put, select, takeLatest } from 'redux-saga/effects';

import { crashReporting } from '@/Device/crashReporting';
import { t } from '@/Locales';
import { listBanners } from '@/Utils/banners';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showInfoMessage } from '@/Utils/flashMessage';
import { endAttempts } from '@/Utils/retryOffers';
import { checkIsGone, checkIsUnsure } from '@/Utils/tellFailure';
import { formatMentionContent } from '@/Utils/textPatterns';

import { AttemptActions as A, AttemptSelectors, type Attempt } from './Attempt/slice';
import { PostDraftActions, type PostDraft } from './PostDraft/slice';
import { ProfileActions } from './Profile/actions';
import type { Steps } from './routine';
import { StartupActions } from './Startup/slice';
import { TextDraftActions, type FormDraft } from './TextDraft';
import { findKind, findWritten, selectKept } from './writeOnce';

/** Seconds before each look: a line may break for a moment only, and a slow service may still be at it. */
const PAUSES = [0, 10, 60, 300, 1800];

/** Milliseconds after which the service surely has nothing of what it does not tell of. */
const SETTLED = 120_000;

/** How much of a text tells which one it is. */
const EXCERPT = 80;

/** Milliseconds that people need to read it: they may want to delete what has arrived. */
const READING = 7000;

type Kept = (PostDraft | FormDraft) & Record<string, unknown>;

/** Picked files are gone after a restart. */
const isUnchanged = (draft: Kept, sent: Kept) => {
  const ignored = ['loading', 'hasLostMedias', draft.hasLostMedias && 'medias'];
  return Object.keys({ ...draft, ...sent }).every(
    (name) => ignored.includes(name) || JSON.stringify(draft[name]) === JSON.stringify(sent[name]),
  );
};

/** What has arrived waits in no form any more, nor is it offered to retry it. What the user has changed since stays. */
function* dropKept({ subject, kept }: Attempt): Steps<void> {
  const draft: Kept | undefined = yield select(selectKept(subject));
  if (!draft || !kept || !isUnchanged(draft, kept as Kept)) return;
  endAttempts(subject);
  yield put(PostDraftActions.dropDraft({ key: subject, draft: draft as PostDraft }));
  yield put(TextDraftActions.keepForm({ key: subject }));
}

function* look(client: ApolloClient, attempt: Attempt): Steps<void> {
  const kind = findKind(attempt.kind)!;
  const found = yield* findWritten(client, kind, attempt);
  if (!found) return;
  // Who has sent something newer meanwhile first reads that it has arrived.
  while (listBanners().some(({ options }) => options.type === 'success')) yield delay(100);
  yield put(A.settle({ ...attempt, id: found.id }));
  yield* dropKept(attempt);
  const text = formatMentionContent(found.planName ?? found.name ?? found.rawContent ?? found.content);
  const excerpt = [...text.replace(/\s+/g, ' ')].slice(0, EXCERPT).join('');
  const message = t('common.sent.after.all');
  // It takes the place of the message before it.
  const told = listBanners().find(({ options }) => options.message === message)?.options.description;
  const description = [told, excerpt].filter(Boolean).join('\n');
  showInfoMessage({ message, description, duration: READING, intoModal: true });
  // Whatever is written next may cut this short.
  yield* kind.show(found, attempt.sent, true);
}

function* lookForAll(client: ApolloClient): Steps<void> {
  // The stored attempts may come before their writer.
  if (!getCurrentUserId()) return;
  for (const seconds of PAUSES) {
    const unsure: readonly Attempt[] = yield select(AttemptSelectors.selectUnsure);
    if (unsure.length === 0) return;
    yield delay(seconds * 1000);
    const resting: readonly Attempt[] = yield select(AttemptSelectors.selectResting);
    // A newer one that says the same knows better which record is its own.
    for (const name of [...resting].reverse()) {
      const attempt: Attempt | undefined = yield select(AttemptSelectors.selectSame(name));
      const kept: Kept | undefined = yield select(selectKept(name.subject));
      // What stands in an open form is tried again by its own button. Without its pictures it says something else.
      if (!attempt || !findKind(name.kind) || (kept?.loading && !kept.hasLostMedias)) continue;
      try {
        yield* look(client, attempt);
        if (Date.now() - attempt.sentAt > SETTLED) yield put(A.settle(attempt));
      } catch (error) {
        if (checkIsUnsure(error)) break;
        // Where it would stand is gone.
        if (checkIsGone(error)) yield put(A.settle(attempt));
        else crashReporting.recordError(error);
      }
    }
  }
}

/**
 * When the answer to something new is lost, the service may have it all the same. The user has been told that it
 * failed: here the app looks, again when the line is back and after a start, and shows what it finds. It deletes
 * nothing there: only the user knows what they still want. While something of the same kind is being written it waits.
 */
function* lookForLostWrites(client: ApolloClient): Steps<void> {
  const causes = [REHYDRATE, A.begin, A.end, A.look, StartupActions.startup, ProfileActions.logout];
  yield takeLatest(causes, lookForAll, client);
}

export const watchers = [lookForLostWrites];
