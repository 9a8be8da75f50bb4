import { dev } from '../dev';
import { remoteConfig, setAnswer } from './values';

dev.addControls({
  /** Plays in an answer of the server: `{ values: { KEY: "text" }, store: { web: { version, url } } }`. */
  setRemoteConfig: setAnswer,
});

export { remoteConfig };
