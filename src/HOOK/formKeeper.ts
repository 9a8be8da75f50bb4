import type { Store } from '@reduxjs/toolkit';

import { giveUp } from '@/State/Attempt';
import type { RootState } from '@/State/reducers';
import { TextDraftActions, TextDraftSelectors, type FormDraft } from '@/State/TextDraft';
import { isEqual } from '@/Utils/isEqual';
import { beginAttempt } from '@/Utils/retryOffers';

import type { Found } from './formValues';

type Unsaved = Pick<Found<Record<string, unknown>>, 'changes' | 'from'>;

export const toUnsaved = ({ startedFrom, hasLostMedias, loading, ...changes }: FormDraft): Unsaved => ({
  changes,
  from: startedFrom ?? {},
});

/** Keeps in the store what one form holds, for the next one with its key. */
export const makeFormKeeper = (store: Store<RootState>, key: string) => {
  const forms = TextDraftSelectors.selectForms(key)(store.getState());
  // What is held stands in another form, or is on its way.
  const [first, found] = forms.find(([, draft]) => !draft.loading) ?? [key];
  let place = first;
  const select = (state = store.getState()) => TextDraftSelectors.selectForm(place)(state);
  /** What this form has in the store. */
  let own = found;
  /** What stood there last, also if it came from another page. */
  let seen: FormDraft | undefined;
  /** What the service has, while the form is still open. */
  let sent: object | undefined;
  let read = (): Unsaved => ({ changes: {}, from: {} });
  let isOpen = false;
  let isOnItsWay = false;
  let hasFailed = !!found;

  /** Leaves alone what belongs to another form by now, or to the next user. */
  const replace = (draft?: FormDraft) => {
    const isOwn = own && select() === own;
    own = draft;
    seen = draft;
    if (isOwn) store.dispatch(TextDraftActions.keepForm({ key: place, draft }));
  };
  const keeper = {
    found,
    select,
    open(readForm: () => Unsaved) {
      read = readForm;
      isOpen = true;
      if (!found) return;
      replace({ ...found, loading: true });
      // What has failed stands in the form again: its own button is the retry.
      beginAttempt(key);
    },
    /** The system may end the app soon. */
    keep() {
      const { changes, from } = read();
      if (Object.keys(changes).length === 0 || isEqual(changes, sent)) return replace();
      // Another form may have been kept meanwhile.
      while (select() && select() !== own) place += '+';
      own = { ...changes, startedFrom: from, loading: true };
      store.dispatch(TextDraftActions.keepForm({ key: place, draft: own }));
    },
    begin() {
      isOnItsWay = true;
      keeper.keep();
    },
    end(isSent: boolean) {
      isOnItsWay = false;
      hasFailed = !isSent;
      if (isSent) sent = read().changes;
      if (isSent) replace();
      else if (own && !isOpen) replace({ ...own, loading: false });
    },
    giveUp() {
      replace();
      if (hasFailed) giveUp(key);
      hasFailed = false;
    },
    close() {
      isOpen = false;
      if (!isOnItsWay) keeper.giveUp();
    },
    /** Whether what the form holds was sent from another page, or the service turned out to have it. */
    checkIsGone(kept?: FormDraft) {
      const former = seen;
      seen = kept;
      return !!former && !kept && isEqual(toUnsaved(former).changes, read().changes);
    },
  };
  return keeper;
};
