import { useLayoutEffect, useRef, useState } from 'react';

import { hideBanners } from '@/Utils/banners';
import { isEqual } from '@/Utils/isEqual';

import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';

type Fields = Record<string, unknown>;
type Messages = Record<string, string>;
/** Shows the service's message at a field, until the user changes the form or sends it again. */
export type SetFieldError = (name: string, message: string) => void;

type Form<Values> = {
  /** What the form begins with. */
  start: Values;
  values: Values;
  touched: Record<string, boolean>;
  /** How often it could not be sent because of its values. */
  refusals: number;
  /** What the service has against the values that it was sent. */
  refusal?: { sent: Values; messages: Messages };
};

const begin = <Values extends Fields>(start: Values, found: Partial<Values> = {}): Form<Values> => {
  const known = Object.entries(found).filter(([name]) => name in start);
  return { start, values: { ...start, ...Object.fromEntries(known) }, touched: {}, refusals: 0 };
};

const getChanges = <Values extends Fields>({ start, values }: Pick<Form<Values>, 'start' | 'values'>) =>
  Object.fromEntries(
    Object.entries(values).filter(([name, value]) => !isEqual(value, start[name])),
  ) as Partial<Values>;

const follow = <Values extends Fields>(form: Form<Values>, newStart: Values) => ({
  start: newStart,
  values: { ...newStart, ...getChanges(form) },
});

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
 * `found` is what the user had changed in an earlier form of this kind: `useKeptForm` gives it.
 */
export function useForm<Values extends Fields>(
  initial: Values,
  validate: (values: Values) => Messages,
  send?: (values: Values, setFieldError: SetFieldError) => unknown,
  found?: Partial<Values>,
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
      change({ values: { ...values, ...(typeof patch === 'function' ? patch(values) : patch) } });
    },
    setFieldValue: (name: string, value: unknown) => handlers.setValues({ [name]: value } as Partial<Values>),
    setFieldTouched: (name: string) => change({ touched: { ...newest.current.touched, [name]: true } }),
    /** Back to what the form began with. */
    reset: () => change({ ...begin(newest.current.start), refusal: undefined }),
    submit: async () => {
      if (isBusy.current) return;
      const sent = trimTexts(newest.current.values);
      const messages = data.current.validate(sent);
      const names = Object.keys({ ...sent, ...messages });
      change({ touched: Object.fromEntries(names.map((name) => [name, true])), refusal: undefined });
      if (Object.keys(messages).length > 0) return change({ refusals: newest.current.refusals + 1 });

      isBusy.current = true;
      setIsSubmitting(true);
      // Why the last attempt failed would else still stand there when this one has succeeded.
      hideBanners(({ type, onRetry }) => type === 'danger' && !onRetry);
      try {
        await data.current.send?.(sent, (name, message) => {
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
    isSubmitting,
    refusals,
    ...handlers,
  };
}
