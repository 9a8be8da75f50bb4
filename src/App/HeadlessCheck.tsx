import { useEffect } from 'react';

import { lifecycle } from '@/Device/lifecycle';
import { OnScreen, screen } from '@/Device/screen';

// Style tables measure the screen while they load. A start for a push message has none, and the user may open
// the same scripts later: so nothing that is drawn loads before there is a window.
function DrawnApp() {
  const { App } = require('./App') as typeof import('./App');
  return <App />;
}

let wasDrawn = false;

/**
 * Android makes a new window for the same scripts when the user has chosen a larger display in the settings. The
 * style tables would still be those of the former one.
 */
function useMeasuresOfWindow() {
  useEffect(() => {
    const isFirst = !wasDrawn;
    wasDrawn = true;
    if (isFirst) return undefined;
    const loadedFor = screen.measures()?.width;
    const stop = screen.onChange(() => {
      if (screen.measures()?.width === loadedFor) return;
      stop();
      void lifecycle.restart();
    });
    return stop;
  }, []);
}

function Drawn() {
  useMeasuresOfWindow();
  const { CatchJSError } = require('./CatchJSError') as typeof import('./CatchJSError');
  return (
    <CatchJSError>
      <DrawnApp />
    </CatchJSError>
  );
}

/** The system may start the app for a push message alone: then nothing is drawn. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  useEffect(() => {
    if (isHeadless) lifecycle.hideSplash();
  }, [isHeadless]);
  if (isHeadless) return null;
  return <OnScreen>{() => <Drawn />}</OnScreen>;
}
