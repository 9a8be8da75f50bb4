import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { lifecycle } from '@/Device/lifecycle';
import { t } from '@/Locales';
import type { RootState } from '@/State/reducers';
import { TextDraftActions, TextDraftSelectors } from '@/State/TextDraft';
import { showWarningMessage } from '@/Utils/flashMessage';

import { useDataToRef } from './useDataToRef';
import { useForm } from './useForm';
import { useHandlers } from './useHandlers';

type Options<Values extends Record<string, unknown>> = Parameters<typeof useForm<Values>>;

/**
 * `useForm` for a form that takes a while to fill in: the system may end the app meanwhile, also while a photo is
 * taken. What was changed is there again when the next form with this `key` opens, which names what it speaks of.
 * Whoever leaves the form gives it up. One that stays open after it was sent calls `forget()`.
 */
export const useKeptForm = <Values extends Record<string, unknown>>(
  key: string,
  ...[initial, validate, send]: Options<Values>
) => {
  const store = useStore<RootState>();
  const [found] = useState(() => TextDraftSelectors.selectForm(key)(store.getState()));
  const form = useForm(initial, validate, send, found as Partial<Values> | undefined);

  const data = useDataToRef({ key, draft: form.isChanged ? form.changes : undefined });
  const isSent = useRef(false);
  const { keep, forget } = useHandlers({
    /** The store has it only while the app is left: another form of this kind may be open above. */
    keep(isLeft: boolean) {
      const draft = isLeft && !isSent.current ? data.current.draft : undefined;
      // One without changes leaves what another tab's form has just kept.
      if (draft || !isLeft) store.dispatch(TextDraftActions.keepForm({ key: data.current.key, draft }));
    },
    forget() {
      isSent.current = true;
      keep(false);
    },
  });
  useEffect(() => {
    keep(false);
    const stop = lifecycle.onState((state) => keep(state !== 'active'));
    return () => {
      stop();
      keep(false);
    };
  }, [keep]);
  useEffect(() => {
    if (found?.hasLostMedias) showWarningMessage({ message: t('post.draft.media.gone') });
  }, [found]);
  return { ...form, forget };
};
