import type { Store } from '@reduxjs/toolkit';

import { withdrawOffer } from '@/State/Attempt';
import type { RootState } from '@/State/reducers';
import { TextDraftActions, TextDraftSelectors, type FormDraft } from '@/State/TextDraft';
import { isEqual } from '@/Utils/isEqual';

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
  const select = () => TextDraftSelectors.selectForm(place)(store.getState());
  /** What this form has in the store. */
  let own = found;
  /** What the service has, while the form is still open. */
  let sent: object | undefined;
  let read = (): Unsaved => ({ changes: {}, from: {} });
  let isOpen = false;
  let isOnItsWay = false;

  /** Leaves alone what belongs to another form by now, or to the next user. */
  const replace = (draft?: FormDraft) => {
    const isOwn = own && select() === own;
    own = draft;
    if (isOwn) store.dispatch(TextDraftActions.keepForm({ key: place, draft }));
  };
  const keeper = {
    found,
    open(readForm: () => Unsaved) {
      read = readForm;
      isOpen = true;
      if (!found) return;
      replace({ ...found, loading: true });
      // What has failed stands in the form again: its own button is the retry.
      withdrawOffer(place);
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
    /** Gives the key under which it stands until the service has it. */
    begin() {
      isOnItsWay = true;
      keeper.keep();
      return place;
    },
    end(isSent: boolean) {
      isOnItsWay = false;
      if (isSent) sent = read().changes;
      if (isSent) replace();
      else if (own && !isOpen) replace({ ...own, loading: false });
    },
    giveUp() {
      if (own) withdrawOffer(place);
      replace();
    },
    close() {
      isOpen = false;
      if (!isOnItsWay) keeper.giveUp();
    },
  };
  return keeper;
};
