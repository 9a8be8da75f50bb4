import { useRef, useState } from 'react';

import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';
import { useMergingState } from './useMergingState';

type Validate<Values> = (values: Values) => Record<string, string>;
/** Shows the service's message at a field, until the user changes the form or sends it again. */
export type SetFieldError = (name: string, message: string) => void;

/**
 * Holds the values of a form, which of its fields the user has visited, and whether it is on its way:
 * `submit` calls `send` only with good values, and not again before that has ended.
 */
export function useForm<Values extends Record<string, unknown>>(
  initial: Values,
  validate: Validate<Values>,
  send?: (values: Values, setFieldError: SetFieldError) => unknown,
) {
  const [values, setValues] = useMergingState(initial);
  const [touched, setTouched] = useMergingState<Record<string, boolean>>({});
  const [isSubmitting, setIsSubmitting] = useState(false);
  /** What the service has against the values. Nobody knows whether it still holds after the next change. */
  const [refusals, setRefusals] = useState<Record<string, string>>({});
  const isBusy = useRef(false);
  const ownErrors = validate(values);
  const data = useDataToRef({ values, ownErrors, send });
  const handlers = useHandlers({
    setFieldValue: (name: string, value: unknown) => {
      setRefusals({});
      setValues({ [name]: value } as Partial<Values>);
    },
    setFieldTouched: (name: string) => setTouched({ [name]: true }),
    /** Shows every message; answers whether there was none. */
    check: () => {
      setRefusals({});
      setTouched(Object.fromEntries(Object.keys(data.current.values).map((name) => [name, true])));
      return Object.keys(data.current.ownErrors).length === 0;
    },
    submit: async () => {
      if (isBusy.current || !handlers.check()) return;
      isBusy.current = true;
      setIsSubmitting(true);
      try {
        await data.current.send?.(data.current.values, (name, message) => setRefusals({ [name]: message }));
      } finally {
        isBusy.current = false;
        setIsSubmitting(false);
      }
    },
  });
  return { values, touched, errors: { ...ownErrors, ...refusals }, isSubmitting, ...handlers };
}
