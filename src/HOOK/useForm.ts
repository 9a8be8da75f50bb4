import { useLayoutEffect, useRef, useState } from 'react';

import { hideBanners } from '@/Utils/banners';
import { isEqual } from '@/Utils/isEqual';

import {
  begin,
  follow,
  getChanges,
  getUnsaved,
  write,
  type Fields,
  type Form,
  type Found,
  type Messages,
} from './formValues';
import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';

/** Shows the service's message at a field, until the user changes the form or sends it again. */
export type SetFieldError = (name: string, message: string) => void;

/** The blanks around a text go when its field is left, which a submission need not wait for. */
const trimTexts = <Values extends Fields>(values: Values) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, typeof value === 'string' ? value.trim() : value]),
  ) as Values;

/**
 * Holds the values of a form, which of its fields the user has visited, and whether it is on its way.
 *
 * `initial` may change, as when a record arrives: each field that the user has not changed follows it.
 * `submit` calls `send` only with good values, and not again before the promise that `send` returns has ended.
 * `validate` and `send` get texts without the blanks around them.
 * `found` comes from `useKeptForm`.
 */
export function useForm<Values extends Fields>(
  initial: Values,
  validate: (values: Values) => Messages,
  send?: (values: Values, setFieldError: SetFieldError) => unknown,
  found?: Found<Values>,
) {
  const [form, setForm] = useState(() => begin(initial, found));
  const newest = useRef(form);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isBusy = useRef(false);
  const data = useDataToRef({ validate, send });

  const handlers = useHandlers({
    /** Sets some of the values; a function is given the newest ones. */
    setValues(patch: Partial<Values> | ((former: Values) => Partial<Values>)) {
      const { values } = newest.current;
      const next = { ...values, ...(typeof patch === 'function' ? patch(values) : patch) };
      if (!isEqual(next, values)) change(write(newest.current, next));
    },
    setFieldValue: (name: string, value: unknown) => handlers.setValues({ [name]: value } as Partial<Values>),
    setFieldTouched: (name: string) => change({ touched: { ...newest.current.touched, [name]: true } }),
    /** Back to what the form began with. */
    reset: () =>
      change({ ...begin(newest.current.start), refusal: undefined, resets: newest.current.resets + 1 }),
    getUnsaved: () => getUnsaved(newest.current),
    /** Gives what `send` does; nothing where nothing was sent. */
    submit: async () => {
      if (isBusy.current) return undefined;
      const sent = trimTexts(newest.current.values);
      const messages = data.current.validate(sent);
      const names = Object.keys({ ...sent, ...messages });
      change({ touched: Object.fromEntries(names.map((name) => [name, true])), refusal: undefined });
      if (Object.keys(messages).length > 0) {
        change({ refusals: newest.current.refusals + 1 });
        return undefined;
      }

      isBusy.current = true;
      setIsSubmitting(true);
      // Who sends what was found has made it their own.
      change({ found: undefined, isAsFound: false, hasUnfit: false });
      // Why the last attempt failed would else still stand there when this one has succeeded.
      hideBanners(({ type, onRetry }) => type === 'danger' && !onRetry);
      try {
        return await data.current.send?.(sent, (name, message) => {
          const { touched, refusal } = newest.current;
          change({
            touched: { ...touched, [name]: true },
            refusal: { sent, messages: { ...refusal?.messages, [name]: message } },
          });
        });
      } finally {
        isBusy.current = false;
        setIsSubmitting(false);
      }
    },
  });

  function change(patch: Partial<Form<Values>>) {
    const next = { ...newest.current, ...patch };
    if (isEqual(next, newest.current)) return;
    newest.current = next;
    setForm(next);
  }

  useLayoutEffect(() => {
    if (!isEqual(initial, newest.current.start)) change(follow(newest.current, initial));
  });

  const { values, touched, refusal, refusals } = form;
  const changes = getChanges(form);
  const current = trimTexts(values);
  const refused = refusal && isEqual(refusal.sent, current) ? refusal.messages : {};
  return {
    values,
    touched,
    errors: { ...validate(current), ...refused },
    changes,
    /** Whether there is something that would be lost. */
    isChanged: Object.keys(changes).length > 0,
    /** What an earlier form has left stands here, and nothing else. */
    isAsFound: form.isAsFound && Object.keys(changes).length > 0,
    hasUnfit: form.hasUnfit,
    isSubmitting,
    refusals,
    resets: form.resets,
    ...handlers,
  };
}
