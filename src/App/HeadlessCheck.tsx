import { useEffect } from 'react';

import { lifecycle } from '@/Device/lifecycle';

import { App } from './App';
import { CatchJSError } from './CatchJSError';

/** The system may start the app for a push message alone: then nothing is drawn. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  useEffect(() => {
    if (isHeadless) lifecycle.hideSplash();
  }, [isHeadless]);
  if (isHeadless) return null;
  return (
    <CatchJSError>
      <App />
    </CatchJSError>
  );
}
