import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { lifecycle } from '@/Device/lifecycle';
import type { RootState } from '@/State/reducers';

import { makeFormKeeper, toUnsaved } from './formKeeper';
import type { Fields, Fit, Found } from './formValues';
import { useForm, type SetFieldError } from './useForm';
import { useFoundNotice } from './useFoundNotice';

type Options<Values extends Fields> = [
  initial: Values,
  validate: Parameters<typeof useForm<Values>>[1],
  /** Tells whether the service has it. What is new takes `subject` along: found there later, it no longer waits here. */
  send: (values: Values, setFieldError: SetFieldError, subject: string) => Promise<boolean>,
  options?: {
    fit?: Fit<Values>;
    /** Whether the record is there: until then nothing shows, and nothing is sent, lost or asked about. */
    isReady?: boolean;
  },
];

/**
 * `useForm` for what takes a while to fill in. Until the service has it or the user gives it up, it stands in the next
 * form with this `key`, which names what it speaks of: after the system has ended the app, which it may also do while
 * a photo is taken, and after a failure that came when the user had left.
 */
export const useKeptForm = <Values extends Fields>(
  key: string,
  ...[initial, validate, send, { fit, isReady = true } = {}]: Options<Values>
) => {
  const store = useStore<RootState>();
  const [keeper] = useState(() => makeFormKeeper(store, key));
  const { found } = keeper;

  const form = useForm(
    initial,
    validate,
    async (values, setFieldError) => {
      let isSent = false;
      const subject = keeper.begin();
      try {
        isSent = await send(values, setFieldError, subject);
      } finally {
        keeper.end(isSent);
      }
      return isSent;
    },
    found && ({ ...toUnsaved(found), fit } as Found<Values>),
  );
  const { getUnsaved, reset } = form;

  useEffect(() => {
    // What was found waits where it is: whoever leaves now has not seen it.
    if (!isReady) return;
    keeper.open(getUnsaved);
    const stop = lifecycle.onState((state) => state !== 'active' && keeper.keep());
    return () => {
      stop();
      keeper.close();
    };
  }, [keeper, getUnsaved, isReady]);

  useFoundNotice({
    isAsFound: isReady && form.isAsFound,
    hasUnfit: isReady && form.hasUnfit,
    hasLostMedias: isReady && !!found?.hasLostMedias,
    drop() {
      reset();
      keeper.giveUp();
    },
  });
  return { ...form, isChanged: isReady && form.isChanged };
};
