import { useSyncExternalStore } from 'react';

import type { DateInput } from '@/Utils/dayjs';
import { getFromNowWithFormatLanguage } from '@/Utils/relativeTimes';

const MINUTE = 60_000;

const onEachMinute = (look: () => void) => {
  const timer = setInterval(look, MINUTE);
  return () => clearInterval(timer);
};

/** How long ago something was, such as "5 minutes": it goes on while it is shown, also where nothing else changes. */
export const useAge = (date: DateInput) =>
  useSyncExternalStore(onEachMinute, () => getFromNowWithFormatLanguage(date));
